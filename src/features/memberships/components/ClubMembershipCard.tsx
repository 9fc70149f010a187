import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { selectCurrentUserClubMemberStatus } from '#/core/selectors';
import { useOwnMembership } from '../useOwnMembership';
import { CardHolderBlock } from './CardHolderBlock';
import { cardFace } from './cardFace';
import { MemberStatus } from './MemberStatus';
import { PulseDots } from './PulseDots';
import { UserMembershipNameInfo, UserMembershipPriceInfo, UserMembershipValidInfo } from './UserMembershipInfo';

/** The student's best membership in a club: an old one never hides this year's. */
const useMembershipIn = (zelClubId: number) =>
  useOwnMembership(useAppSelector((state) => selectCurrentUserClubMemberStatus(state, { zelClubId }).zelMemberId) ?? 0);

interface Props {
  zelClubId: number;
  /** Without it the card stays as it is. */
  closeCard?: () => void;
}

export function ClubMembershipCard({ zelClubId, closeCard }: Props) {
  const { membershipOffer, zelClub, zelMemberStatus } = useMembershipIn(zelClubId);
  return (
    <Pressable disabled={!closeCard} onPress={closeCard} style={cardFace.card}>
      <CustomImage
        pictureUrl={membershipOffer?.logo?.default}
        resizeMode="cover"
        blurRadius={5}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <LinearGradient colors={['rgba(7, 152, 237, 0.4)', 'rgba(7, 152, 237, 0.85)']} style={StyleSheet.absoluteFill} />
      <View style={cardFace.content}>
        <CustomText size="medium" style={cardFace.brand}>
          zelMembership
        </CustomText>
        <CardHolderBlock includeUniversity={false} />
        <ClubMembershipInfo zelClubId={zelClubId} />
      </View>
      <AvatarWithBorder size={50} borderWidth={3} pictureUrl={zelClub?.logo?.default} style={styles.logo} />
      {zelMemberStatus === 'MEMBER' && <PulseDots />}
    </Pressable>
  );
}

export function ClubMembershipInfo({ zelClubId }: { zelClubId: number }) {
  const { zelClub, zelMemberId = 0, zelMemberStatus } = useMembershipIn(zelClubId);
  return (
    <View style={styles.terms}>
      <CustomText bold fontSize={22} numberOfLines={1} color={color.white}>
        {zelClub?.zelClubName}
      </CustomText>
      <UserMembershipNameInfo darkMode zelMemberId={zelMemberId} />
      {zelMemberStatus && zelMemberStatus !== 'MEMBER' ? (
        <View style={styles.status}>
          <MemberStatus status={zelMemberStatus} />
        </View>
      ) : (
        <UserMembershipValidInfo darkMode zelMemberId={zelMemberId} />
      )}
      <UserMembershipPriceInfo darkMode zelMemberId={zelMemberId} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(1,1,1,0.55)' },
  logo: { position: 'absolute', top: 15, right: 15 },
  terms: { gap: 4, marginRight: 50 },
  status: { flexDirection: 'row' },
});
