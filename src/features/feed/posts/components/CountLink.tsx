/*
 * A pressable icon with a number beside it, smaller and in another colour under a comment.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  icon: 'thumb-up' | 'comment';
  count: number;
  /** Under a comment. */
  small: boolean;
  /**
   * Read out by screen readers, since the bare number does not say what was counted.
   */
  label: string;
  onPress: () => void;
}

/** How many did something, which leads to who or what. */
export function CountLink({ icon, count, small, label, onPress }: Props) {
  // The comment icon is drawn one unit larger than the thumb: 17 against 16 when small, 20 against
  // 19 otherwise.
  const size = (small ? 16 : 19) + (icon === 'comment' ? 1 : 0);
  const ink = small ? color.slateDark : color.grayWhite;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} hitSlop={5} onPress={onPress} style={styles.link}>
      <MaterialIcons name={icon} size={size} color={ink} />
      <CustomText bold size={small ? 'medium' : 'large'} color={ink}>
        {count}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 8 } });
