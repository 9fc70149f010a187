import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { usePages } from '#/core/usePages';
import { ReviewMembershipRequestModal } from '#/features/memberships/components/ReviewMembershipRequestModal';
import type { ZelMemberDTO } from '#/features/memberships/types';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { MemberRequestRow } from '../components/MemberRequestRow';

/** Who would like to become a member, for those who decide. */
export function MemberRequestsScreen({ route }: ScreenProps<'MemberRequests'>) {
  const { t } = useTranslation();
  const { zelClubId } = route.params;
  const [reviewed, setReviewed] = useState<ZelMemberDTO>();
  const [isReviewing, setReviewing] = useState(false);
  const requests = usePages(ZelClubActions.onGetPendingZelClubMembersRequest, {
    zelClubId,
    size: 20,
    zelMemberStatuses: 'PENDING_APPROVAL,PENDING_APPROVAL_USER_FEEDBACK',
  });
  // The review shows what the applicant's offer asked for.
  useLoad('offers', (cb) => ZelClubActions.onGetClubMembershipOffersRequest({ zelClubId }, cb));

  return (
    <ScreenContainer paddingHorizontal={0} style={styles.screen}>
      <PagedList
        pages={requests}
        separator
        renderItem={({ item }) => (
          <MemberRequestRow
            member={item}
            onReview={() => {
              setReviewed(item);
              setReviewing(true);
            }}
          />
        )}
        header={
          requests.total === undefined ? null : (
            <CustomText accessibilityRole="header" bold size="huge" style={styles.title}>
              {t('zelClub.memberRequestsScreenTitle', { numberOfMembers: requests.total })}
            </CustomText>
          )
        }
        empty={t('shell.nobodyHere')}
      />
      <ReviewMembershipRequestModal
        modalVisible={isReviewing}
        closeModal={() => setReviewing(false)}
        zelClubId={Number(zelClubId)}
        membershipRequest={reviewed}
        onOutdated={requests.refresh}
        onSuccess={(member) =>
          requests.setItems(
            (items) => items.map((item) => (item.zelMemberId === member.zelMemberId ? member : item)),
            1,
          )
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  title: { padding: 10 },
});
