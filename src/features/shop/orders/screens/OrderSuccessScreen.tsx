import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useTranslation } from '#/i18n';
import { OrderContents } from '../components/OrderContents';

/** The order right after its purchase; closing it leads back to where the cart was opened. */
export function OrderSuccessScreen({ route, navigation }: ScreenProps<'OrderSuccess'>) {
  const { t } = useTranslation();
  const { orderId, popCount = 1 } = route.params;
  const close = () => navigation.pop(popCount);
  useBackKey(close);
  return (
    <>
      <ZeltoraGradientWrapper>
        <DefaultNavigationHeader
          darkMode
          bottomBorder={false}
          leftIsClose
          onPressLeft={close}
          bottomTitle={t('zelProduct.orderSuccess')}
        />
      </ZeltoraGradientWrapper>
      <ScreenContainer paddingHorizontal={10} bottomPadding={false}>
        <OrderContents orderId={orderId} allowNavigation={false} />
      </ScreenContainer>
    </>
  );
}
