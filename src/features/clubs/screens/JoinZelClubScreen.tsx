import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CentredPage } from '#/components/containers/CentredPage';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadingDots } from '#/components/status/LoadingDots';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { idOf } from '../clubRecords';

/** Where a club's invitation leads: it lets the student in without another word. */
export function JoinZelClubScreen({ route, navigation }: ScreenProps<'JoinZelClub'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { hash } = route.params;
  const [zelClubId, setJoined] = useState<number>();
  const [isInvalid, setInvalid] = useState(false);
  const club = useAppSelector(({ zelClub }) => zelClub.items[zelClubId ?? 0]);
  const { state, load } = useLoad(hash, (cb) =>
    ZelClubActions.onJoinZelClubRequest({ hash }, (error, joined) => {
      const id = joined && idOf(joined);
      setJoined(id);
      setInvalid(error?.isFinal === true);
      // The club's buttons would go on offering the membership.
      if (id) dispatch(UserActions.onGetCurrentUserClubMembershipRequest({ zelClubId: id }));
      cb(error);
    }),
  );

  return (
    <ZeltoraGradientWrapper style={styles.page}>
      {state === 'loading' && <LoadingDots color={color.white} />}
      {state !== 'loading' && !zelClubId && (
        <LoadFailed
          state={state}
          color={color.white}
          text={isInvalid ? t('zelClub.join.invalid') : undefined}
          onRetry={load}
        />
      )}
      {state === 'done' && zelClubId && (
        <CentredPage
          button={
            <BasicButton
              size="gigantic"
              text={t('zelClub.join.open')}
              onPress={() => navigation.push('ZelClub', { zelClubId, name: club?.zelClubName })}
            />
          }
        >
          <CustomText accessibilityRole="header" bold size="ultra" textAlign="center" color={color.white}>
            {t('zelClub.join.title')}
          </CustomText>
          <AvatarWithBorder
            pictureUrl={club?.logo?.default}
            size={0.7 * WINDOW_WIDTH}
            borderWidth={4}
            name={club?.zelClubName}
          />
          <CustomText bold size="ultra" textAlign="center" color={color.white}>
            {club?.zelClubName}
          </CustomText>
        </CentredPage>
      )}
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
