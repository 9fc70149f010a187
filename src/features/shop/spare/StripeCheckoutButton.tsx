import { StyleSheet } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useSteps } from '#/core/useSteps';
import { currentAccount } from '#/features/payments/takePayment';
import { useTranslation } from '#/i18n';
import { usePayments } from '#/platform/payments/payments';
import { showAlert } from '#/platform/window/alert';

interface Props {
  /** Of the payment that the service has prepared. */
  clientSecret: string;
  onCheckoutSuccess: () => void;
}

/** Pays something by card, wherever it is sold. */
export function StripeCheckoutButton({ clientSecret, onCheckoutSuccess }: Props) {
  const { t } = useTranslation();
  const { payWithSheet } = usePayments();
  const stripeAccountId = useAppSelector(currentAccount);
  const [pay, isPaying] = useSteps(async () => {
    const outcome = await payWithSheet({ provider: 'STRIPE', clientSecret, stripeAccountId });
    if (outcome === 'paid') onCheckoutSuccess();
    else showAlert(t('stripe.error.general'));
  });
  return (
    <BasicButton
      size="gigantic"
      buttonColor={color.azureBlue}
      textColor={color.white}
      text={t('ticket.buyTicketConfirm')}
      loading={isPaying}
      onPress={pay}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
