/*
 * Covers its parent with a translucent button, so that a press edits the item instead of reaching
 * what lies beneath. It has to be rendered after the item, within the same parent, to end up on
 * top.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  /** What is edited. */
  name?: string;
  onPress: () => void;
}

/** Lies over something that is for sale while its seller edits the shop. */
export function EditVeil({ name = '', onPress }: Props) {
  const { t } = useTranslation();
  // The icon has no text, so the label names the action and the item: a screen reader can tell
  // several veils apart.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${t('general.actions.edit')}: ${name}`}
      onPress={onPress}
      style={({ pressed }) => [StyleSheet.absoluteFill, styles.veil, pressed && { opacity: 0.7 }]}
    >
      <View style={styles.disc}>
        <MaterialIcons name="create" size={30} color={color.azureBlue} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', borderRadius: 12, backgroundColor: 'rgba(255,255,255,0.7)' },
  disc: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
});
