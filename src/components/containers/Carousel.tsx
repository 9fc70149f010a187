import { Children, type ReactNode, type RefObject, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  pageWidth: number;
  startIndex?: number;
  /** Called with the page that the carousel came to rest on. */
  onPage?: (index: number) => void;
  /** For controls that lead to a page. */
  scrollerRef?: RefObject<ScrollView | null>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Pages side by side, one at a time. */
export function Carousel({ pageWidth, startIndex = 0, onPage, scrollerRef, style, children }: Props) {
  const shown = useRef(startIndex);
  const ownRef = useRef<ScrollView>(null);
  const scroller = scrollerRef ?? ownRef;

  // A browser sends no event at the end of a swipe, so the page is read while it moves.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / pageWidth);
    if (index === shown.current) return;
    shown.current = index;
    onPage?.(index);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      contentOffset={{ x: startIndex * pageWidth, y: 0 }}
      onLayout={() => scroller.current?.scrollTo({ x: shown.current * pageWidth, animated: false })}
      onScroll={onScroll}
      style={[{ width: pageWidth }, style]}
    >
      {Children.map(children, (page) => (
        <View style={{ width: pageWidth }}>{page}</View>
      ))}
    </ScrollView>
  );
}
