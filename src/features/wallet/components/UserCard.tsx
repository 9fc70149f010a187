import { Pressable, StyleSheet, View } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CardBrandIcon } from '#/components/icons/CardBrandIcon';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { cardSize, FULL_CARD } from './cardSize';

interface Props {
  savedCardId: number;
  pressDisabled?: boolean;
  cardWidth?: number;
}

/** A saved payment card. */
export function UserCard({ savedCardId, pressDisabled = false, cardWidth = FULL_CARD }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const card = useAppSelector(({ user }) => user.savedCards.find((entry) => entry.savedCardId === savedCardId));
  const digits = `•••• ${card?.last4Digits || 'XXXX'}`;
  const size = cardSize(cardWidth);
  return (
    <Pressable
      accessibilityRole={pressDisabled ? undefined : 'button'}
      accessibilityLabel={`${card?.type ?? ''} ${digits}`}
      disabled={pressDisabled}
      onPress={() => navigation.push('UserBankCards', {})}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <ZeltoraGradientWrapper style={[styles.card, size]}>
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        <View style={[styles.band, { left: -20, top: '33%', width: '80%' }]} />
        <View style={[styles.band, { right: -20, top: '17%', width: '60%' }]} />
        <View style={styles.badge}>
          {card?.selected && <StatusText type="whiteAction" iconType="check" text={t('general.text.preSelected')} />}
        </View>
        <View style={styles.foot}>
          <CustomText fontSize={22} color={color.white}>
            {digits}
          </CustomText>
          <CardBrandIcon type={card?.type} />
        </View>
      </ZeltoraGradientWrapper>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { transform: [{ scale: 0.97 }] },
  card: { justifyContent: 'space-between', padding: 15, overflow: 'hidden' },
  veil: { backgroundColor: 'rgba(1,1,1,0.1)' },
  band: { position: 'absolute', height: '33%', borderRadius: 20, backgroundColor: 'rgba(255,255,255,0.12)' },
  badge: { alignItems: 'flex-start' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
