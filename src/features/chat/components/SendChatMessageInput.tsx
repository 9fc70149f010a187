import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { BasicImage } from '#/components/images/BasicImage';
import { ZoomableImage } from '#/components/images/ZoomableImage';
import { growingField } from '#/components/inputs/growingField';
import { textFont } from '#/components/text/textFont';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';

interface Props {
  message: string;
  setMessage: (message: string) => void;
  image: PickedImage | null;
  setImage: (image: PickedImage | null) => void;
}

/** The text, under the picture that goes with it. */
export function SendChatMessageInput({ message, setMessage, image, setImage }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      {image && (
        <View style={styles.thumbnail}>
          <ZoomableImage pictureUrl={image.uri}>
            <BasicImage pictureUrl={image.uri} resizeMode="cover" style={styles.picture} />
          </ZoomableImage>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('chat.removePicture')}
            hitSlop={8}
            onPress={() => setImage(null)}
            style={styles.remove}
          >
            <MaterialIcons name="close" size={15} color={color.gray} />
          </Pressable>
        </View>
      )}
      <TextInput
        {...growingField}
        multiline
        value={message}
        onChangeText={setMessage}
        accessibilityLabel={t('chat.chatInput.placeholder')}
        placeholder={t('chat.chatInput.placeholder')}
        placeholderTextColor={color.slate}
        selectionColor={color.azureBlue}
        style={[growingField.style, styles.field]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, minHeight: 42, borderRadius: 21, justifyContent: 'center', backgroundColor: color.slateLight },
  thumbnail: { width: 100, margin: 10 },
  picture: { width: 100, height: 100, borderRadius: 12 },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: color.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.slateLight,
  },
  field: {
    maxHeight: 120,
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 16,
    fontFamily: textFont,
    color: color.grayDark,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
