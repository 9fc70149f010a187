/*
 * Shows a heading that can be pressed to open or close the content below it. Each row keeps its
 * own open state, so several can be open at once and no parent has to coordinate them.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant, type TextSize } from '#/components/theme';

interface Props {
  title: string;
  /**
   * Left out, CustomText falls back to its own size.
   */
  titleSize?: TextSize;
  /** Shown while the row is open. */
  children: ReactNode;
}

/** A heading that opens and closes what it is about. */
export function ExpandableRow({ title, titleSize, children }: Props) {
  // Starts closed. Closing unmounts the children, so state held inside them is lost, and whatever
  // must outlive the row belongs outside it, as the sheets in AccountDeletion do.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.heading, pressed && { opacity: constant.ACTIVE_OPACITY }]}
      >
        <CustomText bold size={titleSize} color={color.gray} style={styles.title}>
          {title}
        </CustomText>
        <MaterialIcons name={isOpen ? 'expand-less' : 'expand-more'} size={25} color={color.gray} />
      </Pressable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 10 },
  title: { flex: 1, marginRight: 10 },
  content: { paddingHorizontal: 10, paddingBottom: 10 },
});
