/*
 * Shows one membership of the student in a sheet that the caller opens through a ref. The club and
 * the offer's picture are read here by the member id, while the name, price and validity lines and
 * the action button get the id and find their own data. When the action succeeds, the sheet hides
 * itself.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import { type SlideUpHandle, useSlideUp } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { useOwnMembership } from '../useOwnMembership';
import { UserMembershipActionButton } from './UserMembershipActionButton';
import { UserMembershipNameInfo, UserMembershipPriceInfo, UserMembershipValidInfo } from './UserMembershipInfo';

interface Props {
  /**
   * The caller owns the ref and opens the sheet with it; there is no visible flag to keep in step.
   */
  slideUpRef: Ref<SlideUpHandle>;
  zelMemberId: number;
}

/** One of the memberships that were applied for, in detail. */
export function MembershipInfoSlideUp({ slideUpRef, zelMemberId }: Props) {
  const { t } = useTranslation();
  return (
    <CustomSlideUp slideUpRef={slideUpRef} title={t('becomeMember.orderCard.membership')} height={440}>
      <Details zelMemberId={zelMemberId} />
    </CustomSlideUp>
  );
}

/**
 * A component of its own, so that useSlideUp is called from inside the sheet and hide concerns the
 * sheet around it.
 */
function Details({ zelMemberId }: { zelMemberId: number }) {
  const { hide } = useSlideUp();
  // Either may be missing: picture, logo and club name are then left empty, and the rest of the
  // sheet is still drawn.
  const { membershipOffer, zelClub } = useOwnMembership(zelMemberId);
  return (
    <View style={styles.column}>
      <BackgroundImage
        pictureUrl={membershipOffer?.logo?.default}
        overlayOpacity={0.6}
        blurRadius={5}
        style={styles.cover}
      >
        <View style={styles.texts}>
          <View style={styles.club}>
            <AvatarWithBorder size={30} borderWidth={3} pictureUrl={zelClub?.logo?.default} />
            <CustomText bold color={color.white} style={styles.name}>
              {zelClub?.zelClubName}
            </CustomText>
          </View>
          <View style={styles.terms}>
            <UserMembershipNameInfo darkMode zelMemberId={zelMemberId} />
            <UserMembershipPriceInfo darkMode zelMemberId={zelMemberId} />
            <UserMembershipValidInfo darkMode zelMemberId={zelMemberId} />
          </View>
        </View>
      </BackgroundImage>
      <UserMembershipActionButton zelMemberId={zelMemberId} size="large" onPressSuccess={hide} />
    </View>
  );
}

/**
 * The texts fill the cover's 230 points, with the club pushed to the top and the terms to the
 * bottom. The name may shrink, so a long one wraps beside the logo instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  column: { gap: 20 },
  cover: { width: '100%', height: 230, borderRadius: 12, overflow: 'hidden' },
  texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between' },
  club: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  terms: { gap: 6 },
});
