import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { askBefore } from '#/core/askBefore';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { MembershipActions } from '../../actions';
import { ApplicationHeader } from '../components/ApplicationHeader';
import { BecomeMemberStatusBar } from '../components/BecomeMemberStatusBar';
import { RelatedClubItem } from '../components/RelatedClubItem';
import { useApplication } from '../useApplication';

/** Clubs that go with the chosen offer: the student joins one of them too, or does without. */
export function SelectRelatedClubScreen({ route, navigation }: ScreenProps<'SelectRelatedClub'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { membershipOfferId, selectedMembershipOffers = [], popCount = 1 } = route.params;
  const { advance, sending } = useApplication(popCount);
  const { state, load } = useLoad(String(membershipOfferId), (cb) =>
    MembershipActions.onGetMembershipOfferRequest({ membershipOfferId }, cb),
  );
  const offer = useAppSelector(({ membership }) => membership.items[membershipOfferId]);
  const clubName = useAppSelector(({ zelClub }) => zelClub.items[offer?.zelClub?.zelClubId ?? 0]?.zelClubName);
  const clubIds = new Set(offer?.onlyForAssociatedMembershipOffers?.flatMap(({ zelClub }) => zelClub?.zelClubId ?? []));

  const select = (zelClubId: number) => {
    if (sending) return;
    navigation.push('SelectRelatedMembershipOffer', {
      membershipOfferId,
      zelClubId,
      selectedMembershipOffers,
      popCount: popCount + 1,
    });
  };
  const skip = () =>
    advance(
      selectedMembershipOffers.map((chosen) =>
        chosen.membershipOfferId === membershipOfferId ? { ...chosen, skippedAssociated: true } : chosen,
      ),
    );
  const confirmSkip = () =>
    askBefore(t('general.text.info'), t('zelClub.confirmSkipAssociatedOffer'), skip, t('general.actions.skip'));

  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <BecomeMemberStatusBar step="APPLICATION" selectedMembershipOffers={selectedMembershipOffers} />
      <FlatList
        data={[...clubIds]}
        keyExtractor={String}
        renderItem={({ item }) => <RelatedClubItem zelClubId={item} onSelectClub={() => select(item)} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 15 }]}
        ListHeaderComponent={
          <ApplicationHeader
            selectedMembershipOffers={selectedMembershipOffers}
            title={t('becomeMember.relatedZelClubs')}
            info={t('zelClub.selectRelatedClubInfo', { clubName: clubName ?? 'X' })}
          />
        }
        ListEmptyComponent={state === 'done' ? null : <LoadStatus state={state} onRetry={load} />}
        ListFooterComponent={
          offer && !offer.associatedMembershipOfferRequired ? (
            <CustomButton
              type="blue"
              size="large"
              text={t('general.actions.skip')}
              loading={sending}
              onPress={confirmSkip}
              style={styles.centred}
            />
          ) : null
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 15, paddingHorizontal: 10 },
  centred: { alignSelf: 'center' },
});
