/*
 * Draws a square picture in one of two ways: an icon on a coloured ground for a ticket, the image
 * at `pictureUrl` for anything else.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { color } from '#/components/theme';

interface Props {
  isTicket: boolean;
  pictureUrl?: string;
  size?: number;
  /**
   * Seen only behind the ticket icon; a product's image does not get it.
   */
  backgroundColor?: string;
}

/** What was bought: a ticket looks like every other ticket, a product has its own picture. */
export function ProductPicture({ isTicket, pictureUrl, size = 50, backgroundColor = color.slateLight }: Props) {
  const square = { width: size, height: size };
  if (!isTicket) {
    return (
      <CustomImage pictureUrl={pictureUrl} resizeMode="cover" emptyIconSize={20} style={[styles.picture, square]} />
    );
  }
  // The icon takes 0.8 of the side: at the default 50 it is 40, which leaves 5 on each side.
  return (
    <View style={[styles.picture, styles.ticket, square, { backgroundColor }]}>
      <MaterialIcons name="confirmation-number" size={size * 0.8} color={color.zeltoraTagColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 7 },
  ticket: { alignItems: 'center', justifyContent: 'center' },
});
