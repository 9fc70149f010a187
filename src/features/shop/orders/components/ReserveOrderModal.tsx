import { useIsFocused } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { ReserveWaiting } from './ReserveWaiting';

interface Props {
  modalVisible: boolean;
  /** A purchase that can be given up. */
  onLeave?: () => void;
}

/** Covers a purchase whose reservation takes its time, but not what the buyer looks at meanwhile. */
export function ReserveOrderModal({ modalVisible, onLeave }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <CustomModal visible={useIsFocused() && modalVisible} safeArea={false} backgroundColor={color.white}>
      <ZeltoraGradientWrapper style={{ flex: 1, paddingBottom: bottom + 15 }}>
        <DefaultNavigationHeader
          darkMode
          bottomBorder={false}
          actionButtonsWidth={40}
          leftIsClose={Boolean(onLeave)}
          onPressLeft={onLeave}
          bottomTitle={t('zelProduct.reserveOrder')}
        />
        <ReserveWaiting />
      </ZeltoraGradientWrapper>
    </CustomModal>
  );
}
