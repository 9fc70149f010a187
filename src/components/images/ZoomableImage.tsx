/*
 * Shows a tappable picture, or the given children, and opens the same address in a `Modal` with a
 * `ZoomArea`. `isOpen` drives the modal, the light status bar and `useMakeWay`; the close button
 * and the modal's own close request both end in `close`. When the enlarged picture loads, it
 * reports its proportions, from which `fitted` sizes the box if the corners are to be rounded.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ImageStyle } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View } from 'react-native';
import { useWindowInsets } from '#/components/containers/windowInsets';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '#/core/constants';
import { useMakeWay } from '#/core/navigation/useMakeWay';
import { useTranslation } from '#/i18n';
import { Modal } from '#/platform/window/Modal';
import { Picture } from './Picture';
import { ZoomArea } from './ZoomArea';

interface Props {
  pictureUrl: string;
  style?: StyleProp<ImageStyle>;
  /**
   * Labels both the button and the enlarged picture. Without it the button gets a general text and
   * the picture an empty label.
   */
  name?: string;
  /** Of the enlarged picture. */
  cornerRadius?: number;
  /** What is tapped, in place of the picture itself. */
  children?: ReactNode;
}

/** A picture that opens over the whole screen, where it can be zoomed. */
export function ZoomableImage({ pictureUrl, style, name, cornerRadius = 0, children }: Props) {
  const { t } = useTranslation();
  const { top } = useWindowInsets();
  const [isOpen, setOpen] = useState(false);
  // Width divided by height. Until the picture has loaded it counts as square, so a rounded box
  // may change shape at that moment.
  const [proportion, setProportion] = useState(1);
  // Shared by every way of closing, so they all leave the same state.
  const close = () => setOpen(false);
  useMakeWay(isOpen, close);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name ?? t('shell.showPicture')}
        onPress={() => setOpen(true)}
      >
        {children ?? <Picture source={pictureUrl} accessibilityLabel="" style={style} contentFit="contain" />}
      </Pressable>
      <Modal visible={isOpen} animationType="fade" onRequestClose={close}>
        <View style={styles.screen}>
          {isOpen && <StatusBar style="light" />}
          <ZoomArea>
            <Picture
              source={pictureUrl}
              style={cornerRadius ? [fitted(proportion), { borderRadius: cornerRadius }] : styles.picture}
              contentFit="contain"
              accessibilityLabel={name ?? ''}
              onLoad={({ source }) => setProportion(source.width / source.height)}
            />
          </ZoomArea>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('shell.close')}
            hitSlop={10}
            onPress={close}
            style={[styles.close, { top: top + 12 }]}
          >
            <Ionicons name="close" size={29} color={color.white} />
          </Pressable>
        </View>
      </Modal>
    </>
  );
}

/**
 * Leaves a fifth of the window's height free around the enlarged picture.
 */
const MAX_HEIGHT = WINDOW_HEIGHT * 0.8;

/** A box without empty edges, since it is the box whose corners are rounded. */
const fitted = (proportion: number) => {
  // The tighter limit decides. In a window of 400 by 800 the greatest height is 640: a proportion
  // of 2 gives 400 by 200, and 0.5 gives 320 by 640.
  const width = Math.min(WINDOW_WIDTH, MAX_HEIGHT * proportion);
  return { width, height: width / proportion };
};

/**
 * `picture` is the box without rounded corners. It needs no proportions, as `contain` leaves its
 * spare edges empty.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.transparentDarkGrey },
  picture: { width: WINDOW_WIDTH, height: MAX_HEIGHT },
  close: { position: 'absolute', right: 10 },
});
