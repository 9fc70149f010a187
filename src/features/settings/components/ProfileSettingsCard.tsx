/*
 * Draws the member card from the current student in the store: name, institution, picture and the
 * clubs chosen by selectCardClubs. A press on the card opens MembershipCard, a press on a club
 * opens it for that club, and the edit button handles its own press. These targets overlap, so the
 * order of the elements and their pointerEvents decide which one gets a touch.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { ZeltoraWordmark } from '#/components/icons/ZeltoraWordmark';
import { CustomText } from '#/components/text/CustomText';
import { brandFont, color, constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { selectCardClubs } from '#/core/selectors';
import { EditSectionButton } from '#/features/profile/components/EditSectionButton';

/** The student's digital member card, which opens the card itself and, by its pen, the profile form. */
export function ProfileSettingsCard() {
  const navigation = useAppNavigation();
  const { firstName, lastName, pictureUrl, primaryInstitution } = useAppSelector((state) => state.user.current);
  const clubs = useAppSelector(selectCardClubs);
  // Missing parts leave no stray spaces: 'Åsa' without a last name gives 'Åsa', and with neither
  // the name is empty.
  const name = `${firstName ?? ''} ${lastName ?? ''}`.trim();

  // The card's Pressable fills the box and comes first, so it lies beneath the rest. Parts with
  // pointerEvents none let touches fall through to it, and those with box-none catch touches only
  // on their children, the edit button and the clubs. The picture stands outside the gradient box
  // because the box's overflow hidden would cut off its upper half.
  return (
    <View style={styles.frame}>
      <ZeltoraGradientWrapper style={styles.box}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="zelCard"
          onPress={() => navigation.push('MembershipCard')}
          style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        />
        <View style={styles.top} pointerEvents="box-none">
          <View pointerEvents="none">
            <CustomText size="small" color={color.white} style={styles.brand}>
              zelCard
            </CustomText>
          </View>
          <EditSectionButton type="zelProfile" textColor={color.white} buttonColor={color.transparent} />
        </View>
        <View style={styles.texts} pointerEvents="none">
          <CustomText bold size="gigantic" color={color.white} textAlign="center">
            {name}
          </CustomText>
          <CustomText color={color.white} textAlign="center">
            {primaryInstitution?.institutionName}
          </CustomText>
        </View>
        <View style={styles.clubs} pointerEvents="box-none">
          {clubs.map(({ zelClubId, zelClubName, logo }) => (
            <AvatarWithBorder
              key={zelClubId}
              size={40}
              borderWidth={3}
              pictureUrl={logo?.default}
              name={zelClubName}
              onPress={() => navigation.push('MembershipCard', { zelClubId })}
            />
          ))}
        </View>
        <View pointerEvents="none">
          <ZeltoraWordmark size={80} />
        </View>
      </ZeltoraGradientWrapper>
      <View style={styles.picture} pointerEvents="none">
        <AvatarWithBorder size={PICTURE} borderWidth={6} pictureUrl={pictureUrl} name={name} />
      </View>
    </View>
  );
}

/**
 * Must be defined before the styles, which read it as the module loads. The component above reads
 * it only when it renders.
 */
const PICTURE = 140;

/**
 * The picture is raised by half its size, 140 / 2 = 70, so it straddles the upper edge of the
 * frame. The frame's top margin of 70 + 10 = 80 makes room for that half and leaves 10 above it.
 */
const styles = StyleSheet.create({
  frame: {
    marginTop: PICTURE / 2 + 10,
    marginBottom: 10,
    padding: 6,
    borderRadius: constant.CARD_BORDER_RADIUS,
    backgroundColor: color.white,
  },
  picture: { position: 'absolute', top: -PICTURE / 2, alignSelf: 'center' },
  box: { alignItems: 'center', padding: 10, borderRadius: constant.CARD_BORDER_RADIUS - 4, overflow: 'hidden' },
  pressed: { backgroundColor: color.transparentLight },
  top: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  brand: { fontFamily: brandFont },
  texts: { marginTop: 35, gap: 4 },
  clubs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, marginVertical: 10 },
});
