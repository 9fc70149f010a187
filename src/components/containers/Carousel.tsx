import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CustomPagination } from '#/components/chips/CustomPagination';
import { Indicator } from '#/components/chips/Indicator';
import { constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

/** How a page looks while it is not the one in the middle. */
interface Aside {
  scale?: number;
  opacity?: number;
}

interface Props {
  /** One page each. */
  children: ReactNode;
  /** Of a page; without it as wide as what a card holds. */
  width?: number;
  /** Between two pages. */
  gap?: number;
  /** How much of its neighbours a page leaves to be seen at either side. */
  peek?: number;
  aside?: Aside;
  startIndex?: number;
  /** Called with the page that came to the middle. */
  onPage?: (index: number) => void;
  dots?: 'plain' | 'growing' | 'none';
  inactiveDotColor?: string;
  /** For what moves along with the pages. */
  scrollX?: SharedValue<number>;
}

const CARD_WIDTH = WINDOW_WIDTH - 2 * (constant.SCREEN_PADDING + constant.CARD_PADDING);
/** More dots than fit beside each other move, so that the active one stays in the middle. */
const MOST_DOTS = 12;
const DOT_DISTANCE = 24;

/** Pages side by side, one at a time, with dots that show the place and lead to the others. */
export function Carousel({
  children,
  width = CARD_WIDTH,
  gap = 2 * constant.CARD_PADDING,
  peek = 0,
  aside,
  startIndex = 0,
  onPage,
  dots = 'plain',
  inactiveDotColor,
  scrollX: givenScrollX,
}: Props) {
  const pages = Children.toArray(children);
  const step = width + gap;
  const view = step + 2 * peek;
  // A start that followed the swipe would cut it short on phones.
  const [start] = useState(startIndex * step);
  const [shown, setShown] = useState(startIndex);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const ownScrollX = useSharedValue(start);
  const scrollX = givenScrollX ?? ownScrollX;

  const show = (page: number) => {
    setShown(page);
    onPage?.(page);
  };
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x));
  // A browser sends no event at the end of a swipe, so the page is read while it moves.
  useAnimatedReaction(
    () => Math.round(scrollX.get() / step),
    (page, before) => {
      if (before !== null && page !== before) scheduleOnRN(show, page);
    },
  );
  const goTo = (page: number) => scroller.current?.scrollTo({ x: page * step });

  return (
    <>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        snapToInterval={step}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        contentOffset={{ x: start, y: 0 }}
        // A browser knows no offset to start with.
        onLayout={() => scroller.current?.scrollTo({ x: shown * step, animated: false })}
        onScroll={onScroll}
        style={[styles.strip, { width: view }, snapBeside(peek)]}
        contentContainerStyle={{ paddingHorizontal: peek }}
      >
        {pages.map((page, place) => (
          <View key={place} style={{ width: step, paddingHorizontal: gap / 2 }}>
            {aside ? (
              <Receding {...aside} place={place} step={step} scrollX={scrollX}>
                {page}
              </Receding>
            ) : (
              page
            )}
          </View>
        ))}
      </Animated.ScrollView>
      {dots === 'growing' && (
        <View style={styles.growing}>
          <Indicator scrollX={scrollX} data={pages} itemWidth={step} onPressDot={goTo} />
        </View>
      )}
      {dots === 'plain' && (
        <View style={styles.dots}>
          <CustomPagination
            dotsLength={pages.length}
            activeDotIndex={shown}
            inactiveDotColor={inactiveDotColor}
            onPressDot={goTo}
            containerStyle={
              pages.length > MOST_DOTS && {
                justifyContent: 'flex-start',
                marginLeft: '50%',
                left: -DOT_DISTANCE * (shown + 0.5),
              }
            }
          />
        </View>
      )}
    </>
  );
}

interface RecedingProps extends Aside {
  place: number;
  step: number;
  scrollX: SharedValue<number>;
  children: ReactNode;
}

function Receding({ place, step, scrollX, scale = 1, opacity = 1, children }: RecedingProps) {
  const look = useAnimatedStyle(() => {
    const away = Math.abs(scrollX.get() / step - place);
    return {
      opacity: interpolate(away, [0, 1], [1, opacity], Extrapolation.CLAMP),
      transform: [{ scale: interpolate(away, [0, 1], [1, scale], Extrapolation.CLAMP) }],
    };
  });
  return <Animated.View style={look}>{children}</Animated.View>;
}

/** Browsers align a page with the strip's edge, where here its neighbour shows. The toolkit's types don't know it. */
const snapBeside = (peek: number): object => ({ scrollPaddingLeft: peek });

const styles = StyleSheet.create({
  strip: { flexGrow: 0, alignSelf: 'center' },
  dots: { overflow: 'hidden' },
  growing: { marginVertical: 10 },
});
