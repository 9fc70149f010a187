import { useAppDispatch } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { AuthenticationActions } from './actions';

/**
 * For who has signed up by mistake, or with another address than they meant to: signs them out, once they agree. What is
 * being saved is waited for.
 */
export function useStartOver(isBusy = false) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return () => {
    if (isBusy) return;
    showAlert(t('onboarding.leave.title'), t('onboarding.leave.text'), [
      { text: t('general.actions.cancel'), style: 'cancel' },
      { text: t('general.actions.logout'), onPress: () => dispatch(AuthenticationActions.onResetRequest()) },
    ]);
  };
}
