import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { color } from '#/components/theme';
import { Modal } from '#/platform/window/Modal';
import { ApartFromLists } from './ApartFromLists';
import { useLayer, WayBackContext } from './wayBack';
import { ClearOfEdges } from './windowInsets';

interface Props extends Pick<ModalProps, 'animationType' | 'onShow'> {
  visible?: boolean;
  /** What the system's way back does in a modal whose header has no close control; with one it does the same. */
  onClose?: () => void;
  safeArea?: boolean;
  /** The brand gradient behind the content, in place of a colour. */
  zeltoraBackground?: boolean;
  backgroundColor?: string;
  children?: ReactNode;
}

/** Clock and battery are white on all other backgrounds. */
const IS_WHITE = /^rgba?\(255, ?255, ?255/;

/** A modal over the whole screen. */
export function CustomModal({
  visible = false,
  animationType = 'slide',
  onShow,
  onClose,
  safeArea = true,
  zeltoraBackground = false,
  backgroundColor = color.transparentDarkGrey,
  children,
}: Props) {
  const { ways, goBack } = useLayer(visible, onClose);
  const content = (
    <View style={[styles.area, !zeltoraBackground && { backgroundColor }]}>
      {visible && <StatusBar style={!zeltoraBackground && IS_WHITE.test(backgroundColor) ? 'dark' : 'light'} />}
      {safeArea ? <ClearOfEdges>{children}</ClearOfEdges> : children}
    </View>
  );
  return (
    <WayBackContext value={ways}>
      <Modal visible={visible} animationType={animationType} onShow={onShow} onRequestClose={goBack}>
        <ApartFromLists>
          {zeltoraBackground ? <ZeltoraGradientWrapper style={styles.area}>{content}</ZeltoraGradientWrapper> : content}
        </ApartFromLists>
      </Modal>
    </WayBackContext>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
