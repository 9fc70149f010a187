import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CustomPagination } from '#/components/chips/CustomPagination';
import { Carousel } from '#/components/containers/Carousel';
import { BasicImage } from '#/components/images/BasicImage';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

interface Props {
  pictureUrls: (string | undefined)[];
  index: number;
  onChangeIndex: (index: number) => void;
  showDots?: boolean;
}

/** Between two pictures shows a dark gap as wide as both margins. */
const MARGIN = 10;
const PAGE_WIDTH = WINDOW_WIDTH + 2 * MARGIN;

/** Square pictures from edge to edge of the screen, one at a time. */
export function PictureSlides({ pictureUrls, index, onChangeIndex, showDots = false }: Props) {
  const scroller = useRef<ScrollView>(null);
  // A start that followed the swipe would cut it short on phones.
  const [startIndex] = useState(index);
  return (
    <>
      <Carousel
        pageWidth={PAGE_WIDTH}
        startIndex={startIndex}
        onPage={onChangeIndex}
        scrollerRef={scroller}
        style={styles.strip}
      >
        {pictureUrls.map((url, position) => (
          <View key={position} style={styles.page}>
            <BasicImage pictureUrl={url} priority="high" style={styles.picture} />
          </View>
        ))}
      </Carousel>
      {showDots && (
        <CustomPagination
          dotsLength={pictureUrls.length}
          activeDotIndex={index}
          inactiveDotColor={color.grayDark}
          onPressDot={(position) => scroller.current?.scrollTo({ x: position * PAGE_WIDTH })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -MARGIN, flexGrow: 0 },
  page: { paddingHorizontal: MARGIN },
  picture: { width: WINDOW_WIDTH, aspectRatio: 1 },
});
