/*
 * Shows either the student's whole card, with an avatar for each club that selectCardClubs gives,
 * or the card of a single club. A club named by the route takes precedence; otherwise tapping an
 * avatar stores that club's id in local state, and closing its card clears the id again. The
 * memberships are requested meanwhile, and the stored clubs stay visible whether that succeeds or
 * not, since the outcome of the load is not used here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { ZeltoraWordmark } from '#/components/icons/ZeltoraWordmark';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { selectCardClubs } from '#/core/selectors';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { CardHolderBlock } from '../components/CardHolderBlock';
import { ClubMembershipCard } from '../components/ClubMembershipCard';
import { cardFace } from '../components/cardFace';
import { PulseDots } from '../components/PulseDots';

/** The student's card, to be shown at a door, with those of the clubs behind it; or one club's alone. */
export function MembershipCardScreen({ route, navigation }: ScreenProps<'MembershipCard'>) {
  const { top, bottom } = useSafeAreaInsets();
  const clubs = useAppSelector(selectCardClubs);
  // Undefined means the whole card. The choice lives only as long as this screen.
  const [selectedId, setSelectedId] = useState<number>();
  // What is stored shows meanwhile: a club may have let the student in since.
  useLoad('card', (cb) => UserActions.onGetCurrentMembershipsRequest({}, cb));
  // With a club from the route there is no whole card to go back to, so its card gets no closeCard
  // and only the round button leads away.
  const zelClubId = route.params?.zelClubId;

  // The close button is positioned absolutely, so the padding of the screen does not move it and
  // it has to add the top inset itself: an inset of 47 puts it at 62.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      {zelClubId ? (
        <ClubMembershipCard zelClubId={zelClubId} />
      ) : selectedId ? (
        <ClubMembershipCard zelClubId={selectedId} closeCard={() => setSelectedId(undefined)} />
      ) : (
        <ZeltoraGradientWrapper style={cardFace.card}>
          <View style={cardFace.content}>
            <CustomText size="medium" style={cardFace.brand}>
              zelCard
            </CustomText>
            <CardHolderBlock />
            <View style={styles.clubs}>
              {clubs.map(({ zelClubId: id, zelClubName, logo }) => (
                <AvatarWithBorder
                  key={id}
                  size={50}
                  borderWidth={3}
                  pictureUrl={logo?.default}
                  name={zelClubName}
                  onPress={() => setSelectedId(id)}
                />
              ))}
            </View>
            <ZeltoraWordmark size={110} style={styles.wordmark} />
          </View>
          <PulseDots />
        </ZeltoraGradientWrapper>
      )}
      <CustomButton round iconType="close" onPress={navigation.goBack} style={[styles.close, { top: top + 15 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: color.white },
  clubs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  wordmark: { alignSelf: 'center' },
  close: { position: 'absolute', right: 15 },
});
