import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppSelector } from '#/core/hooks';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import type { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import type { OfferCardType } from '../../components/MemberButton';
import { MembershipOffer } from '../../components/MembershipOfferCard';
import type { MembershipOfferDTO } from '../../types';
import { openDemands } from '../application';
import { useApplication } from '../useApplication';
import { ApplicationHeader } from './ApplicationHeader';
import { BecomeMemberStatusBar } from './BecomeMemberStatusBar';

interface Props {
  /** The offer that demands another one here. */
  membershipOfferId: number;
  selectedMembershipOffers?: SelectedMembershipOffer[];
  popCount?: number;
  type: OfferCardType;
  offers: MembershipOfferDTO[];
  load: ReturnType<typeof useLoad>;
  title: string;
  info: string;
}

const NONE: SelectedMembershipOffer[] = [];

/** A step in which the student adds one more offer to the application. */
export function OfferStep({
  membershipOfferId,
  selectedMembershipOffers = NONE,
  popCount = 1,
  type,
  offers,
  load,
  title,
  info,
}: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { advance, sending } = useApplication(popCount);
  // The student may have become a member meanwhile, by another phone or an answer that came late.
  const isMet = useAppSelector((state) => {
    const { required, associated } = openDemands(state, membershipOfferId, selectedMembershipOffers);
    return !(type === 'ASSOCIATED_OFFER' ? associated : required);
  });
  const isLoading = load.state === 'loading';
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <BecomeMemberStatusBar step="APPLICATION" selectedMembershipOffers={selectedMembershipOffers} />
      <FlatList
        data={offers}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <MembershipOffer
            membershipOfferId={item.id}
            selectedMembershipOffers={selectedMembershipOffers}
            popCount={popCount}
            type={type}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 15 }]}
        refreshControl={<RefreshControl refreshing={isLoading && offers.length > 0} onRefresh={load.load} />}
        ListHeaderComponent={
          <ApplicationHeader selectedMembershipOffers={selectedMembershipOffers} title={title} info={info} />
        }
        ListEmptyComponent={load.state === 'done' ? null : <LoadStatus state={load.state} onRetry={load.load} />}
        ListFooterComponent={
          load.state === 'done' && isMet ? (
            <CustomButton
              type="blue"
              size="large"
              text={t('general.actions.continue')}
              loading={sending}
              onPress={() => advance(selectedMembershipOffers)}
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
