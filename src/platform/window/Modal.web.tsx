import { useEffect, useEffectEvent } from 'react';
import { type ModalProps, Modal as ToolkitModal } from 'react-native';
import { onBackAbove } from './backKey.web';

/** The toolkit's modal knows only Escape; on phones the system's way back closes it too. */
export function Modal({ visible = true, onRequestClose, ...props }: ModalProps) {
  const close = useEffectEvent(() => (onRequestClose as (() => void) | undefined)?.());
  useEffect(() => {
    if (!visible) return;
    return onBackAbove(() => {
      close();
      return true;
    });
  }, [visible]);
  return <ToolkitModal transparent visible={visible} onRequestClose={onRequestClose} {...props} />;
}
