import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Animated, type ModalProps, Modal as SystemModal, useWindowDimensions } from 'react-native';
import { ModalContent } from './ModalContent';
import { drop, type Layer, tellMoved, want } from './modalKeeper.ios';

const MOVE_MS = 250;

const Under = createContext<Layer | null>(null);

/** Comes and goes when the keeper lets it: `visible` is what is wanted. */
export function Modal({ visible = true, animationType, onShow, onDismiss, children, ...props }: ModalProps) {
  const under = useContext(Under);
  const [phase, setPhase] = useState<'away' | 'shown' | 'leaving'>('away');
  const [layer] = useState<Layer>(() => ({
    under,
    isWanted: false,
    show: (isShown) => setPhase(isShown ? 'shown' : 'leaving'),
  }));
  useLayoutEffect(() => want(layer, visible), [layer, visible]);
  useLayoutEffect(() => () => drop(layer), [layer]);

  return (
    <SystemModal
      transparent
      visible={phase !== 'away'}
      onShow={(event) => {
        tellMoved(layer, true);
        // Not before it has arrived: a field that takes the focus on its way is looked for in the wrong place.
        if (onShow) setTimeout(onShow, MOVE_MS, event);
      }}
      onDismiss={() => {
        tellMoved(layer, false);
        onDismiss?.();
      }}
      {...props}
    >
      <Under value={layer}>
        <ModalContent {...props}>
          {/* The toolkit keeps it until the system says that it has gone, and of what never came nothing is said. */}
          {phase !== 'away' && (
            <Moving how={animationType} isLeaving={phase === 'leaving'} onLeft={() => setPhase('away')}>
              {children}
            </Moving>
          )}
        </ModalContent>
      </Under>
    </SystemModal>
  );
}

interface MovingProps {
  how: ModalProps['animationType'];
  isLeaving: boolean;
  onLeft: () => void;
  children: ReactNode;
}

/**
 * A modal that is unmounted while the system still moves it stays for good, unseen. So the system only puts it there and
 * takes it away, and what moves is its content.
 */
function Moving({ how, isLeaving, onLeft, children }: MovingProps) {
  const { height } = useWindowDimensions();
  const [place] = useState(() => new Animated.Value(0));
  const tellLeft = useEffectEvent(onLeft);
  const duration = how === 'slide' || how === 'fade' ? MOVE_MS : 0;
  useEffect(() => {
    Animated.timing(place, { toValue: isLeaving ? 0 : 1, duration, useNativeDriver: true }).start();
    if (!isLeaving) return;
    const timer = setTimeout(() => tellLeft(), duration);
    return () => clearTimeout(timer);
  }, [isLeaving, duration, place]);

  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const style = how === 'slide' ? { transform: [{ translateY }] } : how === 'fade' && { opacity: place };
  return <Animated.View style={[{ flex: 1 }, style]}>{children}</Animated.View>;
}
