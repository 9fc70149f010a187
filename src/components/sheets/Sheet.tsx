import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ApartFromLists } from '#/components/containers/ApartFromLists';
import { useLayer, WayBackContext } from '#/components/containers/wayBack';
import { useWindowInsets } from '#/components/containers/windowInsets';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { Modal } from '#/platform/window/Modal';
import { SlideUpContext, type SlideUpHandle } from './SlideUpHandle';

const MOVE_MS = 220;
const MIN_HEIGHT = 250;
const DRAG_TO_CLOSE = 80;
/** Even the highest sheet shows that there is a screen behind it. */
const SIGHT = 10;

export interface SheetProps {
  slideUpRef?: Ref<SlideUpHandle>;
  /** Of the body; without it the body is as high as its content. */
  height?: number;
  minHeight?: number;
  /** False: only the handle closes the sheet. */
  closable?: boolean;
  closeOnTouchBackdrop?: boolean;
  /** The sheet can be pulled down by its top edge. */
  gestureEnabled?: boolean;
  onOpen?: () => void;
  /** Called whatever closed the sheet. */
  onClose?: () => void;
  label?: string;
  children: ReactNode;
}

/** The bottom sheet under both slide-up frames. What it holds is mounted only while it is open. */
export function Sheet({ slideUpRef, ...sheet }: SheetProps) {
  const [phase, setPhase] = useState<'unused' | 'open' | 'closing' | 'closed'>('unused');
  // Two calls in a row must not both see the state of the last drawing.
  const open = useRef(false);
  const { ways, goBack, mayOpen } = useLayer(phase === 'open', () => sheet.closable !== false && hide());

  const setModalVisible = (visible = !open.current) => {
    if (visible === open.current || (visible && !mayOpen())) return;
    open.current = visible;
    if (visible) Keyboard.dismiss();
    setPhase(visible ? 'open' : 'closing');
  };
  const show = () => setModalVisible(true);
  const hide = () => setModalVisible(false);
  const handle: SlideUpHandle = { setModalVisible, show, hide, present: show, dismiss: hide };
  useImperativeHandle(slideUpRef, () => handle);

  const tellClosed = useEffectEvent(() => sheet.onClose?.());
  useEffect(() => {
    if (phase !== 'closing') return;
    // By the clock and not by the animation's end, which a hidden browser tab never reaches.
    const timer = setTimeout(() => {
      setPhase('closed');
      tellClosed();
    }, MOVE_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  if (phase === 'unused') return null;
  return (
    <SlideUpContext value={handle}>
      <WayBackContext value={ways}>
        <Modal visible={phase !== 'closed'} accessibilityLabel={sheet.label} onRequestClose={goBack}>
          <OpenSheet {...sheet} leaving={phase !== 'open'} hide={hide} />
        </Modal>
      </WayBackContext>
    </SlideUpContext>
  );
}

interface OpenSheetProps extends Omit<SheetProps, 'slideUpRef' | 'onClose' | 'label'> {
  leaving: boolean;
  hide: () => void;
}

function OpenSheet({
  height,
  minHeight = MIN_HEIGHT,
  closable = true,
  closeOnTouchBackdrop = true,
  gestureEnabled = false,
  onOpen,
  children,
  leaving,
  hide,
}: OpenSheetProps) {
  const { top } = useWindowInsets();
  const shown = useSharedValue(0);
  const drag = useSharedValue(0);
  const backdrop = useAnimatedStyle(() => ({ opacity: shown.value * 0.5 }));
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.value) * WINDOW_HEIGHT + drag.value }],
  }));

  useEffect(() => {
    shown.value = withTiming(leaving ? 0 : 1, { duration: MOVE_MS });
  }, [leaving, shown]);

  // Before the first drawing, so that what the caller resets is never seen.
  const tellOpen = useEffectEvent(() => onOpen?.());
  useLayoutEffect(() => {
    // What the caller returns is no clean-up.
    tellOpen();
  }, []);

  const pull = Gesture.Pan()
    .enabled(gestureEnabled && closable)
    .runOnJS(true)
    .onUpdate(({ translationY }) => {
      drag.value = Math.max(0, translationY);
    })
    .onEnd(({ translationY }) => {
      if (translationY > DRAG_TO_CLOSE) hide();
      else drag.value = withTiming(0);
    });

  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.window, { paddingTop: top + SIGHT }]}
      pointerEvents={leaving ? 'box-only' : 'box-none'}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdrop]} />
      {/* No button: screen readers and the keyboard have the close control, and the focus must land in the sheet. */}
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => closable && closeOnTouchBackdrop && hide()}
      />
      <Animated.View style={[styles.sheet, place]}>
        {gestureEnabled && (
          <GestureDetector gesture={pull}>
            <View style={styles.grip}>
              <View style={styles.indicator} />
            </View>
          </GestureDetector>
        )}
        <View style={[styles.body, { height, minHeight }]}>
          <ApartFromLists>{children}</ApartFromLists>
        </View>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { backgroundColor: color.black },
  sheet: {
    alignSelf: 'stretch',
    maxHeight: '100%',
    flexShrink: 1,
    backgroundColor: color.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  grip: { paddingVertical: 8, alignItems: 'center' },
  indicator: { width: 45, height: 5, borderRadius: 2.5, backgroundColor: color.slateLight },
  body: { flexShrink: 1 },
});
