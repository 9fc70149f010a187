/*
 * Lets a form field hold one picture, which can be added, replaced and, in the standard layout,
 * removed. What shows follows from the field's value alone: without a `uri` an add button,
 * otherwise the picture in one of two layouts. The add button and the pencil open the same sheet,
 * and its result is written to the field, which leads to the next drawing. The field's own value
 * is the only record of the picture.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { RefObject } from 'react';
import type { FieldValues } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { ZoomableImage } from '#/components/images/ZoomableImage';
import { AddImageSlideUp } from '#/components/sheets/AddImageSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color, constant } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { InputError } from './InputError';
import { type FieldProps, useField } from './useField';

/** A picked picture, one that the server has, or none. */
export type ImageValue = PickedImage | { uri?: string } | '';

interface FormImageInputProps<Values extends FieldValues> extends FieldProps<Values> {
  defaultValue?: ImageValue;
  /**
   * Made by the caller, who can therefore open or close the sheet too. Each picture field needs
   * its own.
   */
  slideUpRef: RefObject<SlideUpHandle | null>;
  /** Has the picture as Base64 text too; a removed one then leaves an empty record in place of an empty text. */
  base64?: boolean;
  size?: number;
  round?: boolean;
  /** A pencil over the picture replaces it, in place of the full-screen view and the remove button. */
  newLayout?: boolean;
  darkMode?: boolean;
  backgroundColor?: string;
  iconColor?: string;
}

export function FormImageInput<Values extends FieldValues>({
  control,
  name,
  error,
  errorMessage,
  defaultValue = {},
  slideUpRef,
  base64 = false,
  size = 150,
  round = false,
  newLayout = false,
  darkMode = false,
  backgroundColor = darkMode ? color.grayDark : color.whiteShadeDark,
  iconColor = darkMode ? color.whiteShadeDark : color.slateDark,
}: FormImageInputProps<Values>) {
  const { t } = useTranslation();
  const field = useField<ImageValue | undefined, Values>({ control, name, error, errorMessage }, defaultValue);
  // Both empty forms, '' and {}, end as undefined here, so the code below needs to test `uri`
  // only.
  const uri = field.value ? field.value.uri : undefined;
  // A message of nothing but blanks doesn't count as an error.
  const wrong = Boolean(field.error || field.errorMessage?.trim());
  const open = () => slideUpRef.current?.show();
  // At the standard size of 150 a round picture gets a radius of 75, a full circle; otherwise the
  // given corner applies.
  const shape = (corner: number) => ({ width: size, height: size, borderRadius: round ? size / 2 : corner });

  // The order of the cases matters: the two layouts after the first one rely on `uri` being there.
  const picture = () => {
    // The whole area is the button here, and the red border shows an error even before there is a
    // picture.
    if (!uri) {
      return (
        <Pressable
          onPress={open}
          accessibilityRole="button"
          accessibilityLabel={t('general.actions.uploadImage')}
          style={({ pressed }) => [
            styles.centred,
            shape(12),
            { backgroundColor, borderWidth: wrong ? 4 : 0, borderColor: color.red },
            pressed && { opacity: constant.ACTIVE_OPACITY },
          ]}
        >
          <MaterialIcons name="add-photo-alternate" size={50} color={iconColor} />
        </Pressable>
      );
    }
    // The outer view clips the dark shade to the picture's rounded shape. The pencil grows with
    // the picture: 150 gives 37.5.
    if (newLayout) {
      return (
        <View style={[shape(8), styles.clipped]}>
          <CustomImage pictureUrl={uri} resizeMode="cover" emptyIconSize={20} style={shape(8)} />
          <Pressable
            onPress={open}
            accessibilityRole="button"
            accessibilityLabel={t('general.actions.edit')}
            style={[StyleSheet.absoluteFill, styles.centred, styles.shade]}
          >
            <MaterialIcons name="create" size={size / 4} color={color.white} />
          </Pressable>
        </View>
      );
    }
    // The remove button lies beside the zoomable picture, not inside it, so a touch on it doesn't
    // count as one on the picture. It writes {} or '' depending on `base64`; either way the add
    // button returns.
    const ink = darkMode ? color.whiteShadeDark : color.slateDark;
    return (
      <View>
        <ZoomableImage pictureUrl={uri}>
          <CustomImage
            pictureUrl={uri}
            resizeMode="cover"
            style={[shape(12), wrong && { borderWidth: 1.5, borderColor: color.red }]}
          />
        </ZoomableImage>
        <Pressable
          onPress={() => field.onChange(base64 ? {} : '')}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel={t('general.actions.remove')}
          style={[
            styles.remove,
            styles.centred,
            round ? styles.inside : styles.outside,
            { borderColor: ink, backgroundColor: darkMode ? color.grayDark : color.whiteShadeDark },
          ]}
        >
          <MaterialIcons name="close" size={15} color={ink} />
        </Pressable>
      </View>
    );
  };

  // The sheet stands outside `picture()`, so it stays mounted while the drawing changes between
  // the add button and a picture.
  return (
    <View ref={field.boxRef} style={[styles.column, { width: size }]}>
      {picture()}
      <InputError message={field.errorMessage} />
      <AddImageSlideUp
        slideUpRef={slideUpRef}
        base64={base64}
        onSetImage={(picked) => {
          // Runs for a first picture and for a replacement alike; the picked record takes the
          // place of the whole former value.
          slideUpRef.current?.hide();
          field.onChange(picked);
        }}
      />
    </View>
  );
}

/**
 * A circle leaves the corners of its square empty, so the remove button moves 5 inwards there; on
 * a square picture it overhangs the corner by 10.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  clipped: { overflow: 'hidden' },
  shade: { backgroundColor: 'rgba(1,1,1,0.25)' },
  remove: { position: 'absolute', width: 24, height: 24, borderRadius: 12, borderWidth: 2 },
  inside: { top: 5, right: 5 },
  outside: { top: -10, right: -10 },
});
