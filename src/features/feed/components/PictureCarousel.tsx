/*
 * Shows slides in a paged carousel with a row of dots below. The parent owns the index: a page
 * change goes up through onChangeIndex and comes back as the active dot. A pressed dot just moves
 * the scroller and leaves the index to the carousel's onPage.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CustomPagination } from '#/components/chips/CustomPagination';
import { Carousel } from '#/components/containers/Carousel';
import { constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

interface Props {
  slides: ReactNode[];
  index: number;
  onChangeIndex: (index: number) => void;
}

/**
 * Page width and dot offsets must both use this value. If it is 380, the third dot, position 2,
 * scrolls to 760.
 */
const SLIDE_WIDTH = WINDOW_WIDTH - 2 * constant.SCREEN_PADDING;

/** One slide at a time, from edge to edge of a card. */
export function PictureCarousel({ slides, index, onChangeIndex }: Props) {
  const scroller = useRef<ScrollView>(null);
  // Keeps the index of the first render, so the carousel's start does not shift while the user
  // pages.
  const [startIndex] = useState(index);
  return (
    <>
      <CardBodyContainerFullWidth>
        <Carousel pageWidth={SLIDE_WIDTH} startIndex={startIndex} onPage={onChangeIndex} scrollerRef={scroller}>
          {slides.map((slide, position) => (
            <View key={position} style={styles.slide}>
              {slide}
            </View>
          ))}
        </Carousel>
      </CardBodyContainerFullWidth>
      <CustomPagination
        dotsLength={slides.length}
        activeDotIndex={index}
        onPressDot={(position) => scroller.current?.scrollTo({ x: position * SLIDE_WIDTH })}
      />
    </>
  );
}

const styles = StyleSheet.create({ slide: { paddingHorizontal: constant.CARD_PADDING } });
