/*
 * Puts one of the student's own memberships on a card: club, cover, description, price, validity
 * and next step. Only the id is passed down; each part reads the record through useOwnMembership,
 * so the parts need no shared props and can be used on their own. With touch disabled the club row
 * goes, and the cover shows the club's logo in its place.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Card } from '#/components/cards/Card';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { useOwnMembership } from '../useOwnMembership';
import { useCanWithdraw, useWithdrawal } from '../useWithdrawal';
import { OfferCover } from './OfferCover';
import { UserMembershipActionButton } from './UserMembershipActionButton';
import { UserMembershipPriceInfo, UserMembershipValidInfo } from './UserMembershipInfo';

interface Props {
  zelMemberId: number;
  /** Only to be looked at. */
  disableTouch?: boolean;
  /** "LARGE" also tells what the offer is about. */
  size?: 'SMALL' | 'LARGE';
}

/** One of the student's own memberships, with its own terms, and what is still to do for it. */
export function UserMembership({ zelMemberId, disableTouch = false, size }: Props) {
  // The description is turned into a boolean before it decides about rendering, because a bare
  // string outside a text component is an error in React Native.
  const description = useOwnMembership(zelMemberId).membershipOffer?.description;
  return (
    <Card style={styles.card} contentStyle={styles.column}>
      {!disableTouch && <UserMembershipClubRow zelMemberId={zelMemberId} />}
      <UserMembershipCover zelMemberId={zelMemberId} showClubLogo={disableTouch} touchDisabled={disableTouch} />
      {size === 'LARGE' && Boolean(description) && <ReadMoreText numberOfLines={3}>{description}</ReadMoreText>}
      <UserMembershipPriceInfo zelMemberId={zelMemberId} />
      <UserMembershipValidInfo zelMemberId={zelMemberId} />
      <UserMembershipActionButton zelMemberId={zelMemberId} />
    </Card>
  );
}

/**
 * Links to the club and, where the status still allows it, offers to withdraw. The two are
 * siblings in the row, so a press on the withdraw button doesn't also open the club.
 */
export function UserMembershipClubRow({ zelMemberId }: { zelMemberId: number }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { membershipOffer } = useOwnMembership(zelMemberId);
  // The offer or its club may be missing from the record. The defaults keep the row rendering
  // then, without name or logo.
  const { zelClubId = 0, zelClubName, logo } = membershipOffer?.zelClub ?? {};
  const canWithdraw = useCanWithdraw(zelMemberId);
  // The second value drives the button's loading state while the withdrawal is under way.
  const [withdraw, withdrawing] = useWithdrawal();
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={zelClubName}
        onPress={() => navigation.push('ZelClub', { zelClubId, name: zelClubName })}
        style={styles.club}
      >
        <AvatarWithBorder size={35} borderWidth={3} pictureUrl={logo?.default} />
        <CustomText bold size="large" numberOfLines={2} color={color.slate} style={styles.name}>
          {zelClubName}
        </CustomText>
      </Pressable>
      {canWithdraw && (
        <CustomButton
          round
          type="transparentLightRed"
          iconType="cancelMemberRequest"
          accessibilityLabel={t('becomeMember.withdraw')}
          loading={withdrawing}
          onPress={() => withdraw(zelMemberId)}
        />
      )}
    </View>
  );
}

interface CoverProps {
  zelMemberId: number;
  touchDisabled?: boolean;
  showClubLogo?: boolean;
}

/**
 * Hands the offer from the student's own record to the cover, rather than looking it up among the
 * club's current offers. By default it can be pressed and shows no club logo.
 */
export function UserMembershipCover({ zelMemberId, touchDisabled = false, showClubLogo = false }: CoverProps) {
  const { membershipOffer } = useOwnMembership(zelMemberId);
  return <OfferCover offer={membershipOffer} showClubLogo={showClubLogo} touchDisabled={touchDisabled} />;
}

/**
 * The club's link takes all the width that the withdraw button leaves, and the name shrinks within
 * it, so a long name can't push the button off the card.
 */
const styles = StyleSheet.create({
  card: { marginVertical: 0 },
  column: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  club: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
