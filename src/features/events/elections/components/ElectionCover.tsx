/*
 * Draws a post's title over the blurred picture of its event. Both are read from the store by id,
 * so the cover loads nothing itself and fills in when they arrive.
 */
import { StyleSheet } from 'react-native';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';

interface Props {
  zelEventId: number;
  electionPostId: number;
  width: number;
}

/** A post's title on the picture of its event. */
export function ElectionCover({ zelEventId, electionPostId, width }: Props) {
  // Undefined when the event isn't stored or has no picture; the cover is drawn all the same.
  const pictureUrl = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]?.eventImage?.default);
  const title = useAppSelector(({ electionPost }) => electionPost.items[electionPostId]?.title);
  return (
    <BackgroundImage
      emptyIconSize={0}
      pictureUrl={pictureUrl}
      overlayOpacity={0.65}
      blurRadius={3}
      style={[styles.picture, { width }]}
    >
      <CustomText accessibilityRole="header" bold size="huge" numberOfLines={2} textAlign="center" color={color.white}>
        {title}
      </CustomText>
    </BackgroundImage>
  );
}

/**
 * The height goes by the window and not by the width prop: a window 400 wide gives 100.
 */
const styles = StyleSheet.create({ picture: { height: WINDOW_WIDTH / 4, borderRadius: 13 } });
