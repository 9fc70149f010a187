import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { ButtonCore } from '#/components/buttons/ButtonCore';
import { tightSize } from '#/components/buttons/tightSize';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { wordSize } from '#/components/text/wordSize';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { getMonthDayFromDTString, getMonthFromDTString, getTimeFromDateTime } from '#/core/dateTimeUtils';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { UserProductDTO } from '../../types';

const WIDTH = WINDOW_WIDTH - 2 * constant.SCREEN_PADDING;
const STUB = 0.26 * WIDTH;

/** One ticket among all that a student has, with the way to its event and to the ticket itself. */
export function UserTicketCard({ userProduct }: { userProduct: UserProductDTO }) {
  const { t, language } = useTranslation();
  const navigation = useAppNavigation();
  const { userProductId, order, orderItem, productOffer } = userProduct;
  const orderId = order?.orderId ?? 0;
  const orderItemId = orderItem?.orderItemId ?? 0;
  const { eventDate, name = '', eventImage, zelEventId } = order?.entityObject ?? {};
  // The page looks the order up itself, and stands meanwhile.
  const show = () => navigation.push('ShowOrderItem', { orderId, orderItemId, userProductId, allowNavigation: true });

  return (
    <View style={styles.card}>
      <CustomImage
        pictureUrl={eventImage?.default}
        resizeMode="cover"
        blurRadius={10}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <View style={styles.date}>
        <CustomText bold fontSize={tightSize(18)} color={color.white}>
          {eventDate ? `${getMonthDayFromDTString(eventDate)} ${getMonthFromDTString(eventDate, true, language)}` : ''}
        </CustomText>
        <CustomText fontSize={tightSize(16)} color={color.white}>
          {eventDate ? getTimeFromDateTime(eventDate) : ''}
        </CustomText>
      </View>
      <View style={styles.event}>
        <CustomText
          bold
          fontSize={wordSize(name, { largest: 18, width: 0.51 * WIDTH - 20 })}
          numberOfLines={2}
          color={color.white}
          onPress={zelEventId ? () => navigation.push('SingleZelEvent', { name, zelEventId }) : undefined}
        >
          {name.trim()}
        </CustomText>
        <CustomText numberOfLines={1} fontSize={tightSize(16)} color={color.white}>
          {productOffer?.label}
        </CustomText>
      </View>
      <ButtonCore
        label={`${t('ticket.showTicket')}: ${name.trim()}`}
        onPress={show}
        style={(pressed) => [styles.stub, pressed && { opacity: 0.5 }]}
      >
        <MaterialCommunityIcons name="arrow-expand-all" size={30} color={color.white} />
        <CustomText fontSize={tightSize(14)} textAlign="center" color={color.white}>
          {t('ticket.showTicket')}
        </CustomText>
      </ButtonCore>
      {[{ left: 0.23 * WIDTH }, { right: STUB }].flatMap((place) =>
        [{ top: -7.5 }, { bottom: -7.5 }].map((edge) => (
          <View key={JSON.stringify([place, edge])} style={[styles.notch, place, edge]} />
        )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { height: 95, flexDirection: 'row', borderRadius: 10, overflow: 'hidden' },
  shade: { backgroundColor: 'rgba(1,1,1,0.55)' },
  date: { flex: 23, alignItems: 'center', justifyContent: 'center' },
  event: { flex: 51, justifyContent: 'center', paddingHorizontal: 10 },
  stub: {
    flex: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 2,
    borderStyle: 'dotted',
    borderColor: color.slateLight,
  },
  notch: {
    position: 'absolute',
    width: 15,
    height: 15,
    marginHorizontal: -7.5,
    borderRadius: 7.5,
    backgroundColor: color.slateLight,
  },
});
