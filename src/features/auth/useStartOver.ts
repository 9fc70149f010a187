import { useAppDispatch } from '#/core/hooks';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useLeave } from '#/core/navigation/useLeave';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { leaveApp } from '#/platform/window/backKey';
import { AuthenticationActions } from './actions';

/**
 * For who has signed up by mistake, or with another address than they meant to: signs them out, once they agree. The
 * system's way back leaves the app there: what lies below those steps is done.
 */
export function useStartOver(isBusy = false, isStep = true) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave({ isBusy });
  useBackKey(isStep ? () => leave(leaveApp) : undefined);
  const ask = () =>
    showAlert(t('onboarding.leave.title'), t('onboarding.leave.text'), [
      { text: t('general.actions.cancel'), style: 'cancel' },
      { text: t('general.actions.logout'), onPress: () => dispatch(AuthenticationActions.onResetRequest()) },
    ]);
  return ask;
}
