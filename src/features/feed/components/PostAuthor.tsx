/*
 * Draws the head of a post: the author's picture and name, the source after a chevron, a line of
 * small text and, if asked for, a delete button. A student author first goes through
 * useNewestFace, so name and picture can be newer than those the post came with. Taps on the
 * author and on the source are routed by their type to a profile, club, event or gallery.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { useNewestFace } from '#/features/profile/useNewestFace';
import type { PostAuthorInfo } from '../postAuthors';
import { DeletePostButton, type DeletePostButtonProps } from './DeletePostButton';

interface Props extends Partial<DeletePostButtonProps> {
  author?: PostAuthorInfo;
  /** The club, event or board that it belongs to. */
  source?: PostAuthorInfo;
  /** Stands under the names. */
  subString?: string;
  darkMode?: boolean;
  authorPictureSize?: number;
  /** For those who run the club or the event. */
  showDeleteButton?: boolean;
}

/** Who wrote a post, and where. */
export function PostAuthor({
  author: givenAuthor = {},
  source = {},
  subString = '',
  darkMode = false,
  authorPictureSize = 33,
  showDeleteButton = false,
  entityId,
  entityType,
  zelClubId,
  zelEventId,
}: Props) {
  const navigation = useAppNavigation();
  const { id, name, pictureUrl, type } = givenAuthor;
  // Hooks must run on every render, so an author of another type passes null here instead of
  // skipping the call.
  const student = useNewestFace(type === 'Student' ? { id, fullName: name, pictureUrl } : null);
  // Replaces just the name and the picture; id and type stay as given, because the routing below
  // depends on them.
  const author = student ? { ...givenAuthor, name: student.fullName, pictureUrl: student.pictureUrl } : givenAuthor;
  // In the light look this stays undefined, which leaves the colour to the text component; the
  // chevron falls back to gray.
  const ink = darkMode ? color.slateLight : undefined;

  // Does nothing without an id or for a type other than these two, so a tap on such a name is
  // simply without effect.
  const openClubOrEvent = ({ id, type, name }: PostAuthorInfo) => {
    if (!id) return;
    if (type === 'ZelClub') navigation.push('ZelClub', { zelClubId: id, name });
    if (type === 'ZelEvent') navigation.push('SingleZelEvent', { zelEventId: id, name });
  };
  const openAuthor = () => {
    if (author.type !== 'Student') openClubOrEvent(author);
    else if (author.id) navigateToUser({ id: author.id, userType: 'STUDENT', fullName: author.name });
  };
  // A board has no screen of its own here: it opens the author's gallery at that collection. The
  // name and user id therefore come from the author, and just the collection id from the source.
  const openSource = () => {
    if (source.type !== 'ZelBoard') openClubOrEvent(source);
    else if (source.id) {
      navigation.push('Gallary', { initialCollectionId: source.id, name: author.name, userId: author.id });
    }
  };

  // showDeleteButton alone is not enough: the button also needs an entityId and an entityType. The
  // id is compared with undefined, so 0 would still count as given.
  return (
    <View style={styles.row}>
      {author.pictureUrl && (
        <Avatar pictureUrl={author.pictureUrl} size={authorPictureSize} name={author.name} onPress={openAuthor} />
      )}
      <View style={styles.texts}>
        <View style={styles.names}>
          <CustomText bold numberOfLines={1} color={ink} onPress={openAuthor} style={styles.name}>
            {author.name}
          </CustomText>
          {source.name && (
            <>
              <MaterialIcons name="chevron-right" size={20} color={ink ?? color.gray} />
              <CustomText numberOfLines={1} color={ink} onPress={openSource} style={styles.name}>
                {source.name}
              </CustomText>
            </>
          )}
        </View>
        {subString !== '' && (
          <CustomText fontSize={13} color={darkMode ? color.grayWhite : color.slate}>
            {subString}
          </CustomText>
        )}
      </View>
      {showDeleteButton && entityId !== undefined && entityType && (
        <DeletePostButton entityId={entityId} entityType={entityType} zelClubId={zelClubId} zelEventId={zelEventId} />
      )}
    </View>
  );
}

/**
 * Both names may shrink, so a long author and a long source are cut to one line each instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7, marginBottom: 7 },
  texts: { flex: 1 },
  names: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
});
