import { useEffect, useEffectEvent } from 'react';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { asMinutes, useTimeLeft } from '../useTimeLeft';

interface Props {
  /** When the reservation ends; without it the time is never up. */
  endDate?: string;
  /** Called once the time is up, or as soon as there is somebody to call. */
  onTimeout?: () => void;
  leftIsClose?: boolean;
  leftIsBack?: boolean;
  onPressHeaderLeft?: () => void;
}

/** Counts down what is left of a reservation. */
export function CountDownHeader({ endDate, onTimeout, leftIsClose, leftIsBack, onPressHeaderLeft }: Props) {
  const { t } = useTranslation();
  const left = useTimeLeft(endDate);
  const isUp = Boolean(endDate) && left < 1000;
  const canTell = Boolean(onTimeout);
  const tell = useEffectEvent(() => onTimeout?.());
  useEffect(() => {
    if (isUp && canTell) tell();
  }, [isUp, canTell]);

  return (
    <ZeltoraGradientWrapper>
      <DefaultNavigationHeader
        darkMode
        bottomBorder={false}
        actionButtonsWidth={40}
        leftIsClose={leftIsClose}
        leftIsBack={leftIsBack}
        onPressLeft={onPressHeaderLeft}
        titleColor={color.slateLight}
        topTitle={t('zelEvent.buyTicket.expireMessage')}
        bottomTitle={asMinutes(left)}
      />
    </ZeltoraGradientWrapper>
  );
}
