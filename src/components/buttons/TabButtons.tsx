import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { BasicButton } from './BasicButton';

interface Props<Tab extends string> {
  /** What each tab is called, in their order. */
  tabs: Record<Tab, string>;
  selected: Tab;
  onSelect: (tab: Tab) => void;
}

/** A white bar with buttons, one for each of a screen's few lists. */
export function TabButtons<Tab extends string>({ tabs, selected, onSelect }: Props<Tab>) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {(Object.keys(tabs) as Tab[]).map((tab) => (
        <BasicButton
          key={tab}
          text={tabs[tab]}
          size={WINDOW_WIDTH < 350 ? 'small' : 'medium'}
          buttonColor={tab === selected ? color.zeltoraTagColor : color.whiteShadeDark}
          textColor={tab === selected ? color.white : color.grayDark}
          selected={tab === selected}
          onPress={() => onSelect(tab)}
          style={styles.tab}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 7, paddingHorizontal: 10, paddingVertical: 8, backgroundColor: color.white },
  // By what they say: a count must not be cut off while the other has room to spare.
  tab: { flexGrow: 1, flexShrink: 1 },
});
