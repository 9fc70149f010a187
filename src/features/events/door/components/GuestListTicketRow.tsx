import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { BrandGradient } from '#/components/buttons/BrandGradient';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { UserProductDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { guestName, isExpected } from '../guests';

interface Props {
  ticket: UserProductDTO;
  isBusy: boolean;
  /** Is given the ticket as it is by now. */
  onPress: (ticket: UserProductDTO) => void;
}

/** A guest's ticket, with a stub to tear off at the door. */
export function GuestListTicketRow({ ticket: listed, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const ticket = useAppSelector(({ productItem }) => productItem.items[listed.userProductId]) ?? listed;
  const label = useAppSelector(
    ({ productOffer }) => productOffer.items[ticket.productOffer?.productOfferId ?? 0]?.label,
  );
  const comesIn = isExpected(ticket);
  const name = guestName(ticket);
  const action = t(comesIn ? 'zelEventTicketsListScren.checkIn' : 'zelEventTicketsListScren.checkOut');
  const stubColor = comesIn ? color.white : color.grayDark;

  return (
    <BrandGradient style={styles.ticket}>
      <View style={styles.guest}>
        <CustomText bold size="large" color={color.white}>
          {ticket.userProductId}
        </CustomText>
        <View style={styles.names}>
          <CustomText bold size="large" numberOfLines={2} textAlign="center" color={color.white}>
            {name}
          </CustomText>
          <CustomText size="medium" numberOfLines={1} textAlign="center" color={color.white}>
            {label}
          </CustomText>
        </View>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${action}: ${name}`}
        disabled={isBusy}
        onPress={() => onPress(ticket)}
        style={({ pressed }) => [styles.stub, !comesIn && styles.torn, pressed && styles.pressed]}
      >
        <CustomText bold size="medium" color={stubColor} style={styles.upright}>
          {t(comesIn ? 'zelEventTicketsListScren.checkIn' : 'zelEventTicketsListScren.checkedIn')}
        </CustomText>
        {isBusy ? (
          <ActivityIndicator color={stubColor} size="large" style={styles.mark} />
        ) : (
          <MaterialCommunityIcons
            name={comesIn ? 'circle-outline' : 'circle'}
            size={MARK}
            color={comesIn ? color.green : color.red}
          />
        )}
      </Pressable>
      {[styles.topLeft, styles.topRight, styles.bottomLeft, styles.bottomRight].map((place, index) => (
        <View key={index} style={[styles.hole, place]} />
      ))}
      <View style={styles.seam}>
        {Array.from({ length: 8 }, (_, index) => (
          <View key={index} style={styles.stitch} />
        ))}
      </View>
    </BrandGradient>
  );
}

const GAP = 10;
/** From one ticket of a list to the next. */
export const GUEST_TICKET_STEP = 85 + GAP;
const MARK = 60;
const HOLE = 15;
const top = { top: -HOLE / 2 };
const bottom = { bottom: -HOLE / 2 };

const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    height: GUEST_TICKET_STEP - GAP,
    marginBottom: GAP,
    borderRadius: 10,
    overflow: 'hidden',
  },
  guest: { width: '68%', flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12 },
  names: { flex: 1, gap: 3 },
  stub: { width: '32%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  torn: { backgroundColor: color.white },
  pressed: { opacity: constant.ACTIVE_OPACITY },
  upright: { width: 80, marginHorizontal: -28, textAlign: 'center', transform: [{ rotate: '-90deg' }] },
  mark: { width: MARK },
  hole: {
    position: 'absolute',
    width: HOLE,
    height: HOLE,
    borderRadius: HOLE / 2,
    backgroundColor: color.white,
    pointerEvents: 'none',
  },
  topLeft: { ...top, left: '20%' },
  topRight: { ...top, right: '30%' },
  bottomLeft: { ...bottom, left: '20%' },
  bottomRight: { ...bottom, right: '30%' },
  seam: {
    position: 'absolute',
    right: '32%',
    top: 7.5,
    height: 70,
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  stitch: { width: 2, height: 4, borderRadius: 1, backgroundColor: color.white },
});
