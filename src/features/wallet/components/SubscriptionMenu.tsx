import { useRef } from 'react';
import { HandleButton } from '#/components/buttons/HandleButton';
import { ButtonSlideUp } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useAppNavigation } from '#/core/navigation/routes';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { getUserSubscriptionStatus, type SubscriptionStatusCode } from '../subscriptionStatus';
import { useSubscription } from '../useSubscription';

interface Props {
  subscriptionId: number;
  /** Offers the end of the subscription here, and not the way to where that is done. */
  showCancel: boolean;
  color?: string;
}

const CAN_END: SubscriptionStatusCode[] = ['NEW', 'INITIATED', 'REGISTERED', 'ERROR_NEW', 'UNKNOWN'];

/** The three dots of a subscription. */
export function SubscriptionMenu({ subscriptionId, showCancel, color }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const menu = useRef<SlideUpHandle>(null);
  const subscription = useSubscription(subscriptionId);
  const [cancel, cancelling] = useSend(UserActions.onCancelUserSubscriptionRequest);
  const canEnd = showCancel && CAN_END.includes(getUserSubscriptionStatus(subscription).statusCode);

  const close = () => menu.current?.hide();
  const confirmEnd = () =>
    showAlert(t('general.text.warning'), t('zelProduct.confirmCancelSubscriptionRequest'), [
      { text: t('general.actions.no'), style: 'cancel' },
      {
        text: t('general.actions.yesEnd'),
        style: 'destructive',
        onPress: () => cancel({ subscriptionId }, { onDone: close }),
      },
    ]);

  return (
    <>
      <HandleButton buttonColor={color} onPress={() => menu.current?.show()} />
      <ButtonSlideUp
        slideUpRef={menu}
        title={t('subscription.handleSubscription')}
        buttons={[
          {
            text: t('general.actions.showInstructions'),
            onPress: () => {
              close();
              navigation.push('ActivationInstructions', { subscriptionId });
            },
          },
          ...(showCancel
            ? []
            : [
                {
                  text: t('subscription.handleSubscription'),
                  onPress: () => {
                    close();
                    navigation.push('HandleSubscription', { subscriptionId, name: subscription.title });
                  },
                },
              ]),
          ...(canEnd
            ? [
                {
                  text: t('subscription.cancelSubscription'),
                  type: 'delete',
                  loading: cancelling,
                  onPress: confirmEnd,
                },
              ]
            : []),
        ]}
      />
    </>
  );
}
