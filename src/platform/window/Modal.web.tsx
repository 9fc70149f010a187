import { useEffect, useEffectEvent } from 'react';
import { type ModalProps, Modal as ToolkitModal } from 'react-native';
import { onBackAbove } from './backKey.web';
import { holdSecondTap } from './secondTap';

/** The toolkit's modal knows only Escape; on phones the system's way back closes it too. */
export function Modal({ visible = true, onRequestClose, ...props }: ModalProps) {
  const close = useEffectEvent(() => (onRequestClose as (() => void) | undefined)?.());
  useEffect(() => {
    if (!visible) return;
    holdSecondTap();
    const stopListening = onBackAbove(() => {
      close();
      return true;
    });
    return () => {
      stopListening();
      holdSecondTap();
    };
  }, [visible]);
  return <ToolkitModal transparent visible={visible} onRequestClose={onRequestClose} {...props} />;
}
