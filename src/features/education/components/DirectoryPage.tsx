/*
 * Lays out a scrolling page whose cards lie partly over a picture. The picture, or a plain
 * gradient band when there is none but the first card has a logo, comes first and has a negative
 * bottom margin that pulls the children up over it. With neither of them the children begin at the
 * top. Loading stays with the caller: refreshing and onRefresh go straight to the pull-down
 * control, and ref reaches the scroll view.
 */
import type { ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { BasicImage } from '#/components/images/BasicImage';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { FormScrollView } from '#/platform/window/keyboard';

const PICTURE_HEIGHT = 220;
/** How much of the picture lies under the first card. */
const OVERLAP = 40;

interface Props {
  /**
   * Null and undefined both mean that there is no picture, and then the captions are not drawn
   * either.
   */
  pictureUrl?: string | null;
  /** What the picture shows. */
  caption?: string;
  /**
   * Shown beneath the caption only; without a caption it does not appear.
   */
  subCaption?: string;
  /** The first card has a logo that stands out of it: something is above it even without a picture. */
  hasLogo?: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  ref?: Ref<ScrollView>;
  children: ReactNode;
}

/** The page of a course or a university: cards under a picture. */
export function DirectoryPage({
  pictureUrl,
  caption,
  subCaption,
  hasLogo = false,
  refreshing,
  onRefresh,
  ref,
  children,
}: Props) {
  // The bottom padding comes in two parts: one goes to the container around the scroll view, the
  // other becomes an empty view after the last card, so that it scrolls with the content.
  const { useScreenPadding, addedPadding } = useBottomPadding(useAppNavigation());
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding} style={styles.screen}>
      <FormScrollView
        ref={ref}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl tintColor="black" refreshing={refreshing} onRefresh={onRefresh} />}
      >
        {!pictureUrl && hasLogo && <ZeltoraGradientWrapper style={styles.plain} />}
        {pictureUrl && (
          <View style={styles.picture}>
            <BasicImage pictureUrl={pictureUrl} resizeMode="cover" style={StyleSheet.absoluteFill} />
            {Boolean(caption) && (
              <View style={styles.caption}>
                <CustomText size="medium">{caption}</CustomText>
                {Boolean(subCaption) && <CustomText size="small">{subCaption}</CustomText>}
              </View>
            )}
          </View>
        )}
        {children}
        <View style={{ height: addedPadding }} />
      </FormScrollView>
    </ScreenContainer>
  );
}

/**
 * The card radius is added to the overlap so that the picture still lies behind the rounded
 * corners. With a radius of 12, for example, the first card would begin 220 - 40 - 12 = 168 below
 * the top of the picture, and 78 below the top of the plain band, which leaves room for a logo
 * standing 60 out of its card.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'stretch' },
  picture: { height: PICTURE_HEIGHT, marginBottom: -OVERLAP - constant.CARD_BORDER_RADIUS },
  plain: { height: 130, marginBottom: -OVERLAP - constant.CARD_BORDER_RADIUS },
  caption: {
    alignSelf: 'flex-start',
    margin: constant.SCREEN_PADDING,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
});
