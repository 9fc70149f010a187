import type { RefObject } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { StatusText } from '#/components/status/StatusText';
import { useInAppBrowser } from '#/core/navigation/navigateTo';
import { useTranslation } from '#/i18n';
import { ServicesSlideUp } from './ServicesSlideUp';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  subscriptionId: number;
}

/** Leads to each supplier's own registration, and tells which ones are done. */
export function ActivateSubscriptionSlideUp({ slideUpRef, subscriptionId }: Props) {
  const { t } = useTranslation();
  const { openBrowser } = useInAppBrowser();
  return (
    <ServicesSlideUp
      slideUpRef={slideUpRef}
      title={t('subscription.subscription')}
      subscriptionId={subscriptionId}
      warning={({ userProductSubscriptionStatus, errorMessage }) =>
        userProductSubscriptionStatus === 'ERROR' ? errorMessage : undefined
      }
      action={({ userProductSubscriptionStatus, registrationUrl }) => {
        switch (userProductSubscriptionStatus) {
          case 'INITIATED':
            return (
              <CustomButton
                type="blue"
                size="medium"
                text={t('general.actions.register')}
                disabled={!registrationUrl}
                onPress={() => {
                  slideUpRef.current?.hide();
                  if (registrationUrl) openBrowser({ url: registrationUrl, subscriptionId });
                }}
              />
            );
          case 'REGISTERED':
            return <StatusText type="green" size="medium" text={t('general.text.active')} />;
          case 'NEW':
            return <StatusText type="yellow" size="medium" text={t('zelProduct.subscriptionBeingCreated')} />;
          case 'ERROR':
            return <StatusText type="red" size="medium" text={t('subscription.handledBySupplierError')} />;
        }
      }}
    />
  );
}
