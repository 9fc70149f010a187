import type { Ref } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useTranslation } from '#/i18n';
import { appPlatform } from '#/platform/device';
import { openLink } from '#/platform/pages/links';
import { ServicesSlideUp } from './ServicesSlideUp';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  subscriptionId: number;
}

/** Leads to the suppliers' own apps. */
export function DownloadAppSlideUp({ slideUpRef, subscriptionId }: Props) {
  const { t } = useTranslation();
  return (
    <ServicesSlideUp
      slideUpRef={slideUpRef}
      title={t('zelProduct.registerSubscriptions')}
      subscriptionId={subscriptionId}
      action={({ downloadLinkIos, downloadLinkAndroid }) => {
        const link = appPlatform === 'ios' ? downloadLinkIos : downloadLinkAndroid;
        return (
          <CustomButton
            type="blue"
            size="medium"
            text={t('general.actions.download')}
            disabled={!link}
            onPress={() => link && void openLink(link)}
          />
        );
      }}
    />
  );
}
