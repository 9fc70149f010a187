import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

/** Asks before a reservation is given up. */
export const confirmLeave = (leave: () => void, stay?: () => void) =>
  showAlert(t('general.text.warning'), t('zelProduct.leaveCheckoutWarning'), [
    { text: t('general.actions.cancel'), style: 'cancel', onPress: stay },
    { text: t('zelProduct.leavePurchase'), style: 'destructive', onPress: leave },
  ]);
