/*
 * Draws its text in capitals, in larger type on iOS than elsewhere, inside a header of fixed
 * height.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { ZeltoraText } from '#/components/text/ZeltoraText';

/** A large title in the brand's colours. */
export function OnBoardHeader({ text }: { text: string }) {
  return (
    <View style={styles.header} accessibilityRole="header">
      <ZeltoraText
        fontSize={Platform.OS === 'ios' ? 46 : 38}
        fontWeight="bold"
        style={styles.title}
        fadeStart={{ x: 0.5, y: 0.7 }}
        fadeEnd={{ x: 0.5, y: 0 }}
      >
        {text.toUpperCase()}
      </ZeltoraText>
    </View>
  );
}

/**
 * `top` shifts the header 20 down without moving what follows it, unlike a margin. `flexShrink: 0`
 * keeps its height when the column is short of room.
 */
const styles = StyleSheet.create({
  header: {
    height: 55,
    flexShrink: 0,
    top: 20,
    marginBottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { width: 300, height: 46, lineHeight: 46, letterSpacing: -2, textAlign: 'center' },
});
