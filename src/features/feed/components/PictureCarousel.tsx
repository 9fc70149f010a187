import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CustomPagination } from '#/components/chips/CustomPagination';
import { constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

interface Props {
  slides: ReactNode[];
  index: number;
  onChangeIndex: (index: number) => void;
}

const SLIDE_WIDTH = WINDOW_WIDTH - 2 * constant.SCREEN_PADDING;

/** One slide at a time, from edge to edge of a card. */
export function PictureCarousel({ slides, index, onChangeIndex }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [start] = useState({ x: index * SLIDE_WIDTH, y: 0 });
  return (
    <>
      <CardBodyContainerFullWidth>
        <ScrollView
          ref={scroller}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          contentOffset={start}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onChangeIndex(Math.round(nativeEvent.contentOffset.x / SLIDE_WIDTH))}
        >
          {slides.map((slide, position) => (
            <View key={position} style={styles.slide}>
              {slide}
            </View>
          ))}
        </ScrollView>
      </CardBodyContainerFullWidth>
      <CustomPagination
        dotsLength={slides.length}
        activeDotIndex={index}
        onPressDot={(position) => scroller.current?.scrollTo({ x: position * SLIDE_WIDTH })}
      />
    </>
  );
}

const styles = StyleSheet.create({ slide: { width: SLIDE_WIDTH, paddingHorizontal: constant.CARD_PADDING } });
