/*
 * Lays an offer's name over its picture, with a dark veil between them so that white text stays
 * readable. The club's logo can stand beside the name and lead to the club, and the caller may put
 * more beneath. It reads nothing from the store: the offer comes in whole, and may be missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { BasicImage } from '#/components/images/BasicImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppNavigation } from '#/core/navigation/routes';
import type { MembershipOfferDTO } from '../types';

interface Props {
  offer?: MembershipOfferDTO | null;
  showClubLogo: boolean;
  /** The club's logo leads nowhere. */
  touchDisabled: boolean;
  /**
   * A third of the window's width unless given: 130 for a window 390 wide.
   */
  height?: number;
  /** Under the name. */
  children?: ReactNode;
}

/** An offer's picture with its name on it, as wide as there is room. */
export function OfferCover({ offer, showClubLogo, touchDisabled, height = WINDOW_WIDTH / 3, children }: Props) {
  const navigation = useAppNavigation();
  // Without an offer or its club the fields fall back, so the cover is still drawn, with an empty
  // name.
  const { zelClubId = 0, zelClubName, logo } = offer?.zelClub ?? {};
  return (
    <View style={[styles.frame, { height }]}>
      <BasicImage pictureUrl={offer?.logo?.default} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.veil}>
        <View style={styles.row}>
          {showClubLogo && (
            <AvatarWithBorder
              size={LOGO}
              borderWidth={2}
              pictureUrl={logo?.default}
              name={zelClubName}
              onPress={touchDisabled ? undefined : () => navigation.push('ZelClub', { name: zelClubName, zelClubId })}
            />
          )}
          <CustomText bold size="gigantic" textAlign="center" numberOfLines={3} color={color.white} style={styles.name}>
            {offer?.name ?? ''}
          </CustomText>
          {showClubLogo && <View style={styles.counterweight} />}
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * Sizes both the logo and the empty view on the other side of the name. They must match, or the
 * name would no longer sit in the middle of the row.
 */
const LOGO = 30;

const styles = StyleSheet.create({
  frame: { borderRadius: 12, overflow: 'hidden' },
  veil: { flex: 1, padding: 5, backgroundColor: 'rgba(1,1,1,0.6)' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  counterweight: { width: LOGO },
});
