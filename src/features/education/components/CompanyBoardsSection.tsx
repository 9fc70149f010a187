/*
 * Draws an employer's boards as a carousel of square pictures with title and caption on top. The
 * boards come with the company in the store, so nothing is loaded here. A press opens the gallery
 * screen and hands it the company and the id of the pressed board to start from.
 */
import { Pressable, StyleSheet } from 'react-native';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { Carousel } from '#/components/containers/Carousel';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import type { Id } from '../types';

/**
 * Serves as the carousel's page width and as both sides of the picture, so the three stay equal.
 * With a window 390 wide and a padding of 15 it would be 390 - 30 - 30 = 330.
 */
const PICTURE_SIZE = WINDOW_WIDTH - 2 * constant.SCREEN_PADDING - 30;

/** What the employer shows of itself: a page for each of its boards. */
export function CompanyBoardsSection({ companyId }: { companyId: Id }) {
  const navigation = useAppNavigation();
  const { companyName: name, inspirationCollections } = useAppSelector(({ company }) => company.list[companyId]);
  // Covers both a missing and an empty list, so no header stands over an empty carousel. The hooks
  // above must stay before this return, as React needs them called in the same order on every
  // render.
  if (!inspirationCollections?.length) return null;
  return (
    <CardWithHeader text="zelFactors">
      <CardBodyContainerFullWidth>
        <Carousel width={PICTURE_SIZE} gap={30}>
          {inspirationCollections.map(({ id, title, caption, pictureUrl }) => (
            <Pressable
              key={id}
              accessibilityRole="link"
              accessibilityLabel={title}
              onPress={() => navigation.push('ZelFactorGallaryScreen', { name, companyId, initialCollectionId: id })}
              style={styles.page}
            >
              <BackgroundImage pictureUrl={pictureUrl} overlayOpacity={0.6} style={styles.picture}>
                <CustomText bold size="large" textAlign="center" color={color.white}>
                  {title}
                </CustomText>
                <CustomText numberOfLines={8} textAlign="center" color={color.white}>
                  {caption}
                </CustomText>
              </BackgroundImage>
            </Pressable>
          ))}
        </Carousel>
      </CardBodyContainerFullWidth>
    </CardWithHeader>
  );
}

/**
 * The page hides its overflow so that the square picture is cut to the rounded corners.
 */
const styles = StyleSheet.create({
  page: { borderRadius: 12, overflow: 'hidden' },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, gap: 5 },
});
