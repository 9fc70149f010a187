import { type ReactNode, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

interface Props<Item> {
  items: Item[];
  nameOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
}

/** Cards side by side, one to a window's width. The dots show the place and lead to the other cards. */
export function CardPager<Item>({ items, nameOf, renderItem }: Props<Item>) {
  const [shown, setShown] = useState(0);
  const pager = useRef<ScrollView>(null);
  return (
    <View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / WINDOW_WIDTH))}
      >
        {items.map((item) => (
          <View key={nameOf(item)} style={styles.page}>
            {renderItem(item)}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {items.map((item, index) => (
          <Pressable
            key={nameOf(item)}
            hitSlop={5}
            onPress={() => pager.current?.scrollTo({ x: index * WINDOW_WIDTH })}
            style={[styles.dot, index === shown && styles.shownDot]}
            accessibilityRole="button"
            accessibilityLabel={nameOf(item)}
            aria-selected={index === shown}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: WINDOW_WIDTH },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginVertical: 15 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: color.monochrome },
  shownDot: { backgroundColor: color.azureBlue, transform: [{ scale: 1.6 }] },
});
