/*
 * Chooses between a `BasicImage` and a grey box with an icon, by whether there is an address.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '#/components/theme';
import { BasicImage, type BasicImageProps } from './BasicImage';

/** A picture, or a grey box with a photo glyph. */
export function CustomImage({ emptyIconSize = 50, ...picture }: BasicImageProps & { emptyIconSize?: number }) {
  // Null, undefined and an empty string all lead to the box below, so `BasicImage` doesn't get to
  // show its own plain one.
  if (picture.pictureUrl) return <BasicImage {...picture} />;
  return (
    <View style={[styles.empty, picture.style as StyleProp<ViewStyle>]}>
      <MaterialIcons name="photo" size={emptyIconSize} color={color.slateDark} />
    </View>
  );
}

/**
 * The caller's style is applied after this one and can override it.
 */
const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.whiteShadeDark },
});
