/*
 * Lays out one window-wide square image per URL in a Carousel. The caller holds the index: it goes
 * in as the start, and page changes come back through onChangeIndex.
 */
import { StyleSheet } from 'react-native';
import { Carousel } from '#/components/containers/Carousel';
import { BasicImage } from '#/components/images/BasicImage';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

interface Props {
  /**
   * A missing URL still gets its slide, so slide and array positions agree. Positions also serve
   * as keys, since URLs may be absent or repeated.
   */
  pictureUrls: (string | undefined)[];
  index: number;
  onChangeIndex: (index: number) => void;
  showDots?: boolean;
}

/** Square pictures from edge to edge of the screen, one at a time. */
export function PictureSlides({ pictureUrls, index, onChangeIndex, showDots = false }: Props) {
  return (
    <Carousel
      width={WINDOW_WIDTH}
      startIndex={index}
      onPage={onChangeIndex}
      dots={showDots ? 'plain' : 'none'}
      inactiveDotColor={color.grayDark}
    >
      {pictureUrls.map((url, position) => (
        <BasicImage key={position} pictureUrl={url} priority="high" style={styles.picture} />
      ))}
    </Carousel>
  );
}

const styles = StyleSheet.create({ picture: { width: WINDOW_WIDTH, aspectRatio: 1 } });
