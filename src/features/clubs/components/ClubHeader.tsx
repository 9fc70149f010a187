/*
 * Draws a square block as wide as the window: the club's picture, a dark layer over it, and on
 * that layer the counters, the logo, the sponsors and up to two buttons. Most of it comes from the
 * club passed in, while the counters look the club up in the store by id. The sheet with the
 * sponsors is mounted along with the block and opened through a ref when their avatars are tapped.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarList } from '#/components/avatars/AvatarList';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomImage } from '#/components/images/CustomImage';
import { ClubsAndCompaniesSlideUp } from '#/components/sheets/ClubsAndCompaniesSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { ownUserOf } from '../clubUsers';
import type { StoredClub } from '../types';
import { ClubHeaderCounters } from './ClubHeaderCounters';

interface Props {
  /**
   * Has to be the id of the club passed beside it: the counters and the navigation go by the id,
   * the pictures and flags by the object.
   */
  zelClubId: number;
  club: StoredClub;
}

/** The club's picture, with its logo, its sponsors and what waits for the student over it. */
export function ClubHeader({ zelClubId, club }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Stays null until the sheet has mounted, hence the optional call in the tap handler.
  const sponsors = useRef<SlideUpHandle>(null);
  const studentId = useAppSelector(({ user }) => user.current.studentId);
  // Flags that the club lacks are undefined and count as no, so such a club shows neither the
  // notice nor the buttons.
  const { companies = [], loggedInUserIsZelClubUser: isOwner, loggedInUserHasUserProducts: hasBought } = club;
  // No entry for the student, an entry without a role and a role of blanks all count as missing: '
  // ' trims to '' and brings up the button, 'Coach' does not. Whoever does not run the club is not
  // asked.
  const needsRole = isOwner && !ownUserOf(club, studentId)?.role?.trim();

  // The dark layer follows the picture so that it is painted above it. The notice for an
  // unpublished club takes a fixed height at the top, and the items share what is left. The
  // avatars have their own navigation switched off, which leaves the tap to the Pressable around
  // them. The buttons' wrapper is rendered only if it has a button, since an empty one would still
  // get its share of the even spacing.
  return (
    <View style={styles.block}>
      <ClubsAndCompaniesSlideUp slideUpRef={sponsors} title="zelSponsors" data={companies} />
      <CustomImage pictureUrl={club.headerLogo?.default} resizeMode="cover" style={styles.picture} />
      <View style={styles.overlay}>
        {isOwner && !club.visible && (
          <View style={styles.notice}>
            <CustomText bold textAlign="center" color={color.white}>
              {t('zelClub.notPublishedWarning')}
            </CustomText>
          </View>
        )}
        <View style={styles.items}>
          <ClubHeaderCounters zelClubId={zelClubId} />
          <View style={styles.logo}>
            <AvatarWithBorder pictureUrl={club.logo?.default} size={110} borderWidth={3} name={club.zelClubName} />
            {club.membersExclusive && (
              <View style={styles.badge}>
                <MaterialCommunityIcons name="eye-off" size={16} color={color.white} />
                <CustomText color={color.white}>{t('zelClub.privateZelClub')}</CustomText>
              </View>
            )}
          </View>
          {companies.length > 0 && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="zelSponsors"
              onPress={() => sponsors.current?.show()}
            >
              <AvatarList
                data={companies}
                avatarSize={40}
                borderWidth={3}
                separatorSpace={5}
                maxNumber={5}
                navigateOnPress={false}
              />
            </Pressable>
          )}
          {(hasBought || needsRole) && (
            <View style={styles.buttons}>
              {hasBought && (
                <BasicButton
                  size="large"
                  text={t('zelProduct.showMyPurchase')}
                  onPress={() => navigation.push('PaidOrders', { entityId: zelClubId, entityType: 'ZEL_CLUB' })}
                />
              )}
              {needsRole && (
                <BasicButton
                  size="large"
                  buttonColor={color.azureBlue}
                  textColor={color.white}
                  text={t('zelClub.editZelClub.setYourRole')}
                  onPress={() => navigation.push('UpdateClubRole', { zelClubId })}
                />
              )}
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The negative margin cancels the padding of the screen, so the block reaches both window edges;
 * it relies on a parent that pads by SCREEN_PADDING. With a window 400 wide the block is 400 by
 * 400.
 */
const styles = StyleSheet.create({
  block: { width: WINDOW_WIDTH, height: WINDOW_WIDTH, marginHorizontal: -constant.SCREEN_PADDING },
  picture: { width: '100%', height: '100%' },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.5)' },
  notice: { height: 50, justifyContent: 'center', backgroundColor: color.yellow },
  items: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  logo: { alignItems: 'center', gap: 7 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 13,
    backgroundColor: 'rgba(20,20,20,0.7)',
  },
  buttons: { alignItems: 'center', gap: 10 },
});
