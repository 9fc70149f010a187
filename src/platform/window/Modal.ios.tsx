import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { type ModalProps, Modal as SystemModal } from 'react-native';
import { ModalContent } from './ModalContent';
import { drop, type Layer, tellMoved, want } from './modalKeeper.ios';

const Under = createContext<Layer | null>(null);

/** Comes and goes when the keeper lets it: `visible` is what is wanted. */
export function Modal({ visible = true, animationType, onShow, onDismiss, children, ...props }: ModalProps) {
  const under = useContext(Under);
  const [isShown, setShown] = useState(false);
  const [hasCome, setCome] = useState(false);
  const [layer] = useState<Layer>(() => ({ under, isWanted: false, show: setShown }));
  useLayoutEffect(() => want(layer, visible), [layer, visible]);
  useLayoutEffect(() => () => drop(layer), [layer]);

  return (
    <SystemModal
      transparent
      visible={isShown}
      // Unmounted together with one that lies on it, it goes only if neither takes its time.
      animationType={isShown && hasCome ? 'none' : animationType}
      onShow={(event) => {
        setCome(true);
        tellMoved(layer);
        onShow?.(event);
      }}
      onDismiss={() => {
        setCome(false);
        tellMoved(layer);
        onDismiss?.();
      }}
      {...props}
    >
      <Under value={layer}>
        <ModalContent {...props}>{children}</ModalContent>
      </Under>
    </SystemModal>
  );
}
