import { StyleSheet, View } from 'react-native';
import { ButtonCore } from '#/components/buttons/ButtonCore';
import { CustomStripe } from '#/components/cards/CustomStripe';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { ZeltoraWordmark } from '#/components/icons/ZeltoraWordmark';
import { CustomImage } from '#/components/images/CustomImage';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { formatDateTime, getMonthFromDTString, getTimeFromDateTime } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';
import type { ProductOfferDTO, UserProductDTO } from '../../types';
import { useHolder } from '../useHolder';
import { useSelfCheckIn } from '../useSelfCheckIn';
import { RoundCardButton } from './RoundCardButton';

interface Props {
  userProduct: UserProductDTO;
  productOffer?: ProductOfferDTO;
  showPrice?: boolean;
  canShare: boolean;
  onShare: () => void;
}

const HEIGHT = 0.8 * (WINDOW_WIDTH - 20);

/** A bought product, which its holder hands in by a press. */
export function ProductFace({ userProduct, productOffer, showPrice = false, canShare, onShare }: Props) {
  const { t, language } = useTranslation();
  const { userProductId, identifier, usedDate, price } = userProduct;
  const { isHolder, isUsed, holderName } = useHolder(userProduct);
  const [checkIn, checkingIn] = useSelfCheckIn({ identifier, productOfferId: productOffer?.productOfferId });
  const used = usedDate
    ? {
        date: `${formatDateTime(usedDate, 'dd', language)} ${getMonthFromDTString(usedDate, true, language)}`,
        time: getTimeFromDateTime(usedDate),
      }
    : { date: 'N/A', time: 'N/A' };

  return (
    <View style={styles.card}>
      <CustomImage
        pictureUrl={productOffer?.productBase?.image?.default}
        resizeMode="cover"
        emptyIconSize={20}
        style={styles.picture}
      />
      <ZeltoraGradientWrapper style={styles.body}>
        <View style={styles.columns}>
          <View style={styles.texts}>
            <CustomText bold size="huge" numberOfLines={1} color={color.white}>
              {productOffer?.label}
            </CustomText>
            <CustomText size="small" numberOfLines={1} color={color.white}>
              {t('zelProduct.userProductNumber', { number: userProductId })}
            </CustomText>
            {showPrice && (
              <CustomText numberOfLines={1} color={color.white}>
                {t('zelProduct.unitPriceWithPrice', { price: price ?? 0 })}
              </CustomText>
            )}
          </View>
          {isHolder && !isUsed ? (
            <ButtonCore
              label={t('zelProduct.checkMeIn').replace('\n', ' ')}
              loading={checkingIn}
              onPress={checkIn}
              style={(pressed) => [styles.state, pressed && styles.pressed]}
            >
              {checkingIn ? (
                <ActivityIndicator color={color.white} />
              ) : (
                <CustomText bold textAlign="center" color={color.white}>
                  {t('zelProduct.checkMeIn')}
                </CustomText>
              )}
            </ButtonCore>
          ) : (
            <View style={styles.state}>
              <CustomText bold textAlign="center" color={color.red}>
                {isHolder ? t('zelProduct.usedText', used) : t('zelProduct.isShared', { student: holderName })}
              </CustomText>
            </View>
          )}
        </View>
        <View style={styles.foot}>
          <View style={styles.spacer} />
          <ZeltoraWordmark width={80} height={20} />
          {canShare && isHolder && !isUsed ? (
            <RoundCardButton icon="share" label={t('general.actions.share')} onPress={onShare} />
          ) : (
            <View style={styles.spacer} />
          )}
        </View>
      </ZeltoraGradientWrapper>
      <View style={[styles.notch, { left: -10 }]} />
      <View style={[styles.notch, { right: -10 }]} />
      {productOffer?.hasCustomStripe && (
        <CustomStripe stripeColor={productOffer.stripeColor} stripeText={productOffer.stripeText} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', height: HEIGHT, borderRadius: 12, overflow: 'hidden' },
  picture: { height: HEIGHT / 2 },
  body: { flex: 1, justifyContent: 'space-between', paddingVertical: 10, paddingHorizontal: 15 },
  columns: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
  state: {
    minWidth: 85,
    minHeight: 70,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    borderRadius: 12,
    backgroundColor: 'rgba(255,255,255,0.5)',
  },
  pressed: { opacity: 0.5 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  spacer: { width: 37 },
  notch: {
    position: 'absolute',
    top: HEIGHT / 2 - 10,
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: color.white,
  },
});
