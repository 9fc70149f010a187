import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { useWebPage } from '#/components/sheets/useWebPage';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import type { RequestCallback } from '#/core/actions';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { InstagramPost } from '#/features/feed/cards/InstagramPost';
import { StudentPost } from '#/features/feed/cards/StudentPost';
import { FeedList } from '#/features/feed/components/FeedList';
import { useClubStanding } from '#/features/memberships/useClubStanding';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { ClubAboutSection } from '../components/ClubAboutSection';
import { ClubHeader } from '../components/ClubHeader';
import { ClubPostInputSection } from '../components/ClubPostInputSection';
import { ClubProfileSection } from '../components/ClubProfileSection';
import { ZelClubsCard } from '../components/ZelClubsCard';

/** A club's page. Another club, opened by a link on the same screen, begins anew. */
export function ZelClubScreen({ route, navigation }: ScreenProps<'ZelClub'>) {
  const zelClubId = Number(route.params.zelClubId);
  return <ClubPage key={zelClubId} zelClubId={zelClubId} goBack={navigation.goBack} />;
}

function ClubPage({ zelClubId, goBack }: { zelClubId: number; goBack: () => void }) {
  const dispatch = useAppDispatch();
  const { club, zelMemberStatus } = useClubStanding(zelClubId);
  const [isSettled, setSettled] = useState(false);

  /** A private club is for its members, so whether the student is one must be known too. */
  const ask = (cb: RequestCallback<unknown>) => {
    const settle: RequestCallback<unknown> = (error) => {
      setSettled(true);
      cb(error);
    };
    return ZelClubActions.onGetZelClubRequest({ zelClubId }, (error, answer) => {
      if (answer?.membersExclusive === false || answer?.loggedInUserIsZelClubUser) settle(null);
      else dispatch(UserActions.onGetCurrentUserClubMembershipRequest({ zelClubId }, (late) => settle(error ?? late)));
    });
  };
  const { state, load } = useLoad('club', ask);

  if (
    club.membersExclusive === false ||
    (isSettled && (club.loggedInUserIsZelClubUser || zelMemberStatus === 'MEMBER'))
  )
    return <OpenPage zelClubId={zelClubId} onRefresh={load} />;
  return state === 'done' ? (
    <PrivateNotice goBack={goBack} />
  ) : (
    <ScreenContainer>
      <LoadStatus failed={state === 'failed'} onRetry={load} />
    </ScreenContainer>
  );
}

function OpenPage({ zelClubId, onRefresh }: { zelClubId: number; onRefresh: () => void }) {
  const { t } = useTranslation();
  const { club } = useClubStanding(zelClubId);
  const { openUrl, webPage } = useWebPage();
  const { zelClubName: name = '', zelClubPosts = [], underClubs } = club;
  const post = { showPinButton: club.loggedInUserIsZelClubUser, openUrl };
  return (
    <>
      <FeedList
        request={(page, cb) => ZelClubActions.onGetZelClubFeedRequest({ zelClubId, page }, cb)}
        page={club.zelClubPostsPage}
        canLoad={club.zelClubPostsCanLoad}
        onRefresh={onRefresh}
        rows={zelClubPosts.map((key) =>
          key.startsWith('INSTAGRAM_POST') ? (
            <InstagramPost key={key} postId={key} {...post} />
          ) : (
            <StudentPost key={key} postId={key} includeSource={false} showPin {...post} />
          ),
        )}
        header={
          <>
            <ClubHeader zelClubId={zelClubId} club={club} />
            <ClubProfileSection zelClubId={zelClubId} />
            <ClubAboutSection zelClubId={zelClubId} openUrl={openUrl} />
            <ZelClubsCard zelClubIds={underClubs} cardTitle={t('zelClub.zelClubsCard.connectedTitle', { name })} />
            <ClubPostInputSection zelClubId={zelClubId} />
          </>
        }
      />
      {webPage}
    </>
  );
}

function PrivateNotice({ goBack }: { goBack: () => void }) {
  const { t } = useTranslation();
  return (
    <ScreenContainer>
      <View style={styles.notice}>
        <CustomText accessibilityRole="header" bold size="mega" textAlign="center">
          {t('zelClub.membersExclusiveWarningTitle')}
        </CustomText>
        <CustomText textAlign="center">{t('zelClub.membersExclusiveWarning')}</CustomText>
        <CustomButton type="blue" size="large" text={t('general.actions.goBack')} onPress={goBack} />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 15 },
});
