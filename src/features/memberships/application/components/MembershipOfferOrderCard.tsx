import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { Separator } from '#/components/lists/Separator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { useMembershipOfferInfoSelector } from '../../priceAndValidity';
import type { MembershipOfferDTO } from '../../types';

interface Props {
  /** "VERIFICATION" once it was sent: then each row says how its membership stands. */
  type?: string;
  selectedMembershipOffers?: SelectedMembershipOffer[];
  zelMemberIds?: number[];
  onPressMembership?: (zelMemberId: number) => void;
}

/** All that an application is for. */
export function MembershipOfferOrderCard({
  type,
  selectedMembershipOffers = [],
  zelMemberIds = [],
  onPressMembership,
}: Props) {
  const { t } = useTranslation();
  const isSent = type === 'VERIFICATION';
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <CustomText size="medium" color={color.grayWhite} style={styles.club}>
          zelClub
        </CustomText>
        <CustomText size="medium" color={color.grayWhite} style={styles.name}>
          {t('becomeMember.orderCard.membership')}
        </CustomText>
        <CustomText size="medium" color={color.grayWhite}>
          {t(isSent ? 'becomeMember.orderCard.status' : 'becomeMember.orderCard.price')}
        </CustomText>
      </View>
      {isSent
        ? zelMemberIds.map((id) => <SentRow key={id} zelMemberId={id} onPress={onPressMembership} />)
        : selectedMembershipOffers.map(({ membershipOfferId: id }) => <ChosenRow key={id} membershipOfferId={id} />)}
      {isSent && onPressMembership && (
        <>
          <Separator />
          <CustomText size="medium" fontStyle="italic" textAlign="center" color={color.grayLight} style={styles.hint}>
            {t('becomeMember.youCanSeeMoreDetails', { count: zelMemberIds.length })}
          </CustomText>
        </>
      )}
    </View>
  );
}

const NO_OFFER: Partial<MembershipOfferDTO> = {};

function ChosenRow({ membershipOfferId }: { membershipOfferId: number }) {
  const offer = useAppSelector(({ membership }) => membership.items[membershipOfferId]) ?? NO_OFFER;
  const { getPriceTextShort } = useMembershipOfferInfoSelector(offer);
  return (
    <OfferRow offer={offer}>
      <CustomText bold>{getPriceTextShort()}</CustomText>
    </OfferRow>
  );
}

const CLOCK = { icon: 'schedule', ink: color.yellow, disc: color.transparent, size: 24 } as const;
const CARD = { icon: 'credit-card', ink: color.white, disc: color.azureBlue, size: 16 } as const;
const MARKS: Record<
  string,
  { icon: ComponentProps<typeof MaterialIcons>['name']; ink: string; disc: string; size: number }
> = {
  PENDING_APPROVAL: CLOCK,
  PENDING_APPROVAL_USER_FEEDBACK: CLOCK,
  PENDING_REQUIRED_MEMBERSHIP: CLOCK,
  PENDING_PAYMENT: CARD,
  PENDING_USER_FEEDBACK: CARD,
  MEMBER: { icon: 'check', ink: color.white, disc: color.green, size: 18 },
};

function SentRow({ zelMemberId, onPress }: { zelMemberId: number; onPress: Props['onPressMembership'] }) {
  const { t } = useTranslation();
  const member = useAppSelector(({ user }) => user.memberships.find((entry) => entry.zelMemberId === zelMemberId));
  const offer = member?.membershipOffer ?? NO_OFFER;
  const status = member?.zelMemberStatus ?? '';
  const mark = MARKS[status];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[offer.name, t.dynamic(`membershipOffers.${status}`)].filter(Boolean).join(', ')}
      disabled={!onPress}
      onPress={() => onPress?.(zelMemberId)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <OfferRow offer={offer}>
        {mark && (
          <View style={[styles.mark, { backgroundColor: mark.disc }]}>
            <MaterialIcons name={mark.icon} size={mark.size} color={mark.ink} />
          </View>
        )}
      </OfferRow>
    </Pressable>
  );
}

function OfferRow({ offer, children }: { offer: Partial<MembershipOfferDTO>; children: ReactNode }) {
  return (
    <>
      <Separator />
      <View style={styles.row}>
        <View style={styles.club}>
          <CustomImage
            pictureUrl={offer.zelClub?.logo?.default}
            resizeMode="cover"
            emptyIconSize={20}
            style={styles.logo}
          />
        </View>
        <CustomText numberOfLines={1} style={styles.name}>
          {offer.name ?? ''}
        </CustomText>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10, paddingVertical: 8 },
  pressed: { backgroundColor: color.whiteShadeDark },
  club: { width: 52 },
  logo: { width: 33, height: 33, borderRadius: 8 },
  name: { flex: 1 },
  mark: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  hint: { padding: 10 },
});
