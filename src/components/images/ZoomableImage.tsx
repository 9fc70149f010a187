import { Ionicons } from '@expo/vector-icons';
import { Image, type ImageStyle } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { Modal, Pressable, ScrollView, type StyleProp, StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT, WINDOW_INSET_TOP, WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';

interface Props {
  pictureUrl: string;
  style?: StyleProp<ImageStyle>;
  name?: string;
  /** What is tapped, in place of the picture itself. */
  children?: ReactNode;
}

/** A picture that opens over the whole screen, where it can be zoomed. */
export function ZoomableImage({ pictureUrl, style, name, children }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={name ?? t('shell.showPicture')}
        onPress={() => setOpen(true)}
      >
        {children ?? <Image source={pictureUrl} style={style} contentFit="contain" />}
      </Pressable>
      <Modal visible={isOpen} transparent animationType="fade" onRequestClose={close}>
        <View style={styles.screen}>
          <ScrollView maximumZoomScale={4} minimumZoomScale={1} centerContent contentContainerStyle={styles.centred}>
            <Image source={pictureUrl} style={styles.picture} contentFit="contain" accessibilityLabel={name} />
          </ScrollView>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('shell.close')}
            hitSlop={10}
            onPress={close}
            style={styles.close}
          >
            <Ionicons name="close" size={29} color={color.white} />
          </Pressable>
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.transparentDarkGrey },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: WINDOW_WIDTH, height: WINDOW_HEIGHT * 0.8 },
  close: { position: 'absolute', top: WINDOW_INSET_TOP + 12, left: 10 },
});
