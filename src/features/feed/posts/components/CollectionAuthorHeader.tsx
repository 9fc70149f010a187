/*
 * Draws one row: an avatar and a title on the left, the age text on the right. The avatar and the
 * title take separate press handlers, so a caller can send them to different places. Nothing is
 * kept or fetched here; what is shown comes from the props.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  pictureUrl?: string | null;
  title?: string;
  createdAgoString?: string;
  /**
   * The chevron takes the place of the gap after the avatar. Without it, afterAvatar gives the
   * title a left margin of 10.
   */
  showChevron?: boolean;
  navigateToAuthor?: () => void;
  onPressTitle?: () => void;
}

/** Whose pictures these are, in one line. */
export function CollectionAuthorHeader({
  pictureUrl,
  title,
  createdAgoString = '',
  showChevron = false,
  navigateToAuthor,
  onPressTitle,
}: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.author}>
        <Avatar pictureUrl={pictureUrl} name={title} size={26} onPress={navigateToAuthor} />
        {showChevron && <MaterialIcons name="chevron-right" size={16} color={color.grayWhite} />}
        <CustomText
          bold
          numberOfLines={1}
          color={color.slateLight}
          onPress={onPressTitle}
          style={[styles.title, !showChevron && styles.afterAvatar]}
        >
          {title}
        </CustomText>
      </View>
      <CustomText size="small" color={color.grayWhite}>
        {createdAgoString}
      </CustomText>
    </View>
  );
}

/**
 * Both author and title may shrink, so a long title is cut to its one line instead of pushing the
 * age text out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginBottom: 7 },
  author: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  title: { flexShrink: 1 },
  afterAvatar: { marginLeft: 10 },
});
