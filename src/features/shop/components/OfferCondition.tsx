/*
 * Draws one row with an icon and a text, coloured by how serious the condition is. With a press
 * handler the same content becomes a button with a chevron; without one it stays a plain view.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

/**
 * The keys double as the allowed values of `tone`, so a tone added here can be used at once. Each
 * needs all three colours, as the row reads them without a fallback.
 */
const TONES = {
  plain: { background: color.transparent, glyph: color.monochrome, ink: color.grayDark },
  warning: { background: color.yellowWhite, glyph: color.yellowDark, ink: color.yellowDark },
  error: { background: color.redWhite, glyph: color.redDark, ink: color.redDark },
};

interface Props {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  text: string;
  /** It stands in the way, or is about to. */
  tone?: keyof typeof TONES;
  onPress?: () => void;
}

/** One of the terms on which something is sold. */
export function OfferCondition({ icon, text, tone = 'plain', onPress }: Props) {
  const { background, glyph, ink } = TONES[tone];
  const row = [styles.row, { backgroundColor: background }];
  const content = (
    <>
      <MaterialCommunityIcons name={icon} size={24} color={glyph} />
      <CustomText color={ink} style={styles.text}>
        {text}
      </CustomText>
    </>
  );
  // Without a handler the row gets no button role, so it is not announced as something to press.
  if (!onPress) return <View style={row}>{content}</View>;
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={({ pressed }) => [row, pressed && { opacity: 0.7 }]}>
      {content}
      <MaterialCommunityIcons name="chevron-right" size={22} color={ink} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40, padding: 8, borderRadius: 8 },
  text: { flex: 1 },
});
