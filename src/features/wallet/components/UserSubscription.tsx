import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { color, shadow } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { type TextKey, useTranslation } from '#/i18n';
import { getUserSubscriptionStatus, type SubscriptionStatusCode } from '../subscriptionStatus';
import type { SubscriptionDTO } from '../types';
import { useSubscription } from '../useSubscription';
import { SubscriptionAction } from './SubscriptionAction';
import { SubscriptionMenu } from './SubscriptionMenu';

interface Props {
  subscriptionId: number;
  showShadow?: boolean;
  showCancel?: boolean;
  /** In place of opening the screen where that is done. */
  onUpdatePaymentMethod?: () => void;
}

interface Look {
  dot: string;
  text: TextKey;
  /** Where only some of the services are so. */
  countedText?: TextKey;
  period?: { text: TextKey; date: 'nextDebitDate' | 'validToDate' };
}

const VALID = { text: 'zelProduct.validTo', date: 'validToDate' } as const;
const EXPIRED = { text: 'zelProduct.expiredAt', date: 'validToDate' } as const;

const LOOKS: Partial<Record<SubscriptionStatusCode, Look>> = {
  REGISTERED: {
    dot: color.green,
    text: 'subscription.registered',
    countedText: 'subscription.registeredWithCount',
    period: { text: 'zelProduct.willRenewAt', date: 'nextDebitDate' },
  },
  ERROR_NEW: {
    dot: color.red,
    text: 'subscription.handledBySupplierError',
    countedText: 'subscription.handledBySupplierErrorWithCount',
  },
  ACTIVE_PAYMENT_ERROR: { dot: color.red, text: 'subscription.paymentError', period: VALID },
  CANCELLED_NOT_EXPIRED: { dot: color.red, text: 'subscription.cancelled', period: VALID },
  CANCELLED_EXPIRED: { dot: color.red, text: 'subscription.cancelled', period: EXPIRED },
  CANCELLED_PAYMENT_ERROR: { dot: color.red, text: 'subscription.paymentError', period: EXPIRED },
};

/** A monthly subscription: how it stands, what it costs, and what it needs. */
export function UserSubscription({
  subscriptionId,
  showShadow = false,
  showCancel = false,
  onUpdatePaymentMethod,
}: Props) {
  const { t } = useTranslation();
  const subscription = useSubscription(subscriptionId);
  const { title, image } = subscription;
  const { statusCode } = getUserSubscriptionStatus(subscription);
  const isBeginning = statusCode === 'NEW' || statusCode === 'INITIATED';
  const Panel = isBeginning ? ZeltoraGradientWrapper : View;

  return (
    <View style={[styles.card, showShadow && styles.raised]}>
      <CustomImage pictureUrl={image?.default} resizeMode="cover" emptyIconSize={30} style={styles.picture} />
      <Panel style={[styles.panel, !isBeginning && { backgroundColor: color.white }]}>
        <View style={styles.row}>
          <CustomImage pictureUrl={image?.default} resizeMode="cover" emptyIconSize={15} style={styles.logo} />
          <CustomText bold color={isBeginning ? color.white : undefined} style={styles.title}>
            {title}
          </CustomText>
          <SubscriptionMenu
            subscriptionId={subscriptionId}
            showCancel={showCancel}
            color={isBeginning ? color.white : color.grayDark}
          />
        </View>
        {isBeginning ? (
          <CustomText bold textAlign="center" color={color.white}>
            {t('subscription.finishRegistration')}
          </CustomText>
        ) : (
          <SubscriptionFacts subscription={subscription} />
        )}
        <View style={styles.action}>
          <SubscriptionAction subscriptionId={subscriptionId} onUpdatePaymentMethod={onUpdatePaymentMethod} />
        </View>
      </Panel>
    </View>
  );
}

function SubscriptionFacts({ subscription }: { subscription: Partial<SubscriptionDTO> }) {
  const { t } = useTranslation();
  const { statusCode, statusCount, totalCount } = getUserSubscriptionStatus(subscription);
  const look = LOOKS[statusCode];
  const period = look?.period;
  const isPartly = statusCount !== totalCount && look?.countedText;
  return (
    <View style={styles.facts}>
      <Fact icon="credit-card-outline">{t('zelProduct.pricePerMonth', { price: subscription.price ?? 0 })}</Fact>
      {period && (
        <Fact icon={statusCode === 'REGISTERED' ? 'autorenew' : 'calendar'}>
          {t(period.text, { date: subscription[period.date]?.slice(0, 10) ?? 'yyyy-mm-dd' })}
        </Fact>
      )}
      {look && (
        <View style={styles.row}>
          <View style={[styles.dot, { backgroundColor: look.dot }]} />
          <CustomText size="medium">
            {isPartly ? t(isPartly, { count: statusCount, total: totalCount }) : t(look.text)}
          </CustomText>
        </View>
      )}
    </View>
  );
}

interface FactProps {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  children: ReactNode;
}

const Fact = ({ icon, children }: FactProps) => (
  <View style={styles.row}>
    <MaterialCommunityIcons name={icon} size={16} color={color.gray} />
    <CustomText size="medium">{children}</CustomText>
  </View>
);

const styles = StyleSheet.create({
  card: { width: WINDOW_WIDTH - 20, flexDirection: 'row', alignSelf: 'center', borderRadius: 12 },
  raised: { ...shadow.medium, marginVertical: 10 },
  picture: { width: 0.3 * WINDOW_WIDTH, borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  panel: { flex: 1, gap: 8, padding: 10, borderTopRightRadius: 12, borderBottomRightRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  logo: { width: 30, height: 30, borderRadius: 7 },
  title: { flex: 1 },
  facts: { gap: 4 },
  dot: { width: 12, height: 12, marginHorizontal: 2, borderRadius: 6 },
  action: { alignItems: 'center' },
});
