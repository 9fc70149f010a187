/*
 * Shows the subject above its comments: a comment as a bubble without buttons, or a post or
 * picture as its author with an image or, failing that, the caption. CommentedEntity looks the
 * record up in the store and branches on the entity type; CommentedPost then works out what to
 * display through shownPost. While the store has no such record, nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { BasicImage } from '#/components/images/BasicImage';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTimeAgo } from '#/core/useTimeAgo';
import { PostAuthor } from '../../components/PostAuthor';
import { entitySelector } from '../../selectors';
import type { CommentDTO, EntityTarget, InspirationDTO, PostDTO } from '../../types';
import { shownPost } from '../shownPost';
import { CommentBubble } from './CommentBubble';

interface Props extends EntityTarget {
  openUrl: (url: string) => void;
}

/** What the comments under it are about. An employer's post is not shown again. */
export function CommentedEntity({ entityType, entityId, openUrl }: Props) {
  const record = useAppSelector((state) => entitySelector(state, { entityType, entityId }));

  // The casts below rest on entityType alone, so it has to match the kind of record that the
  // selector returns.
  if (!record || entityType === 'COMPANY_POST') return null;
  return (
    <View style={styles.header}>
      {entityType === 'COMMENT' ? (
        <CommentBubble item={record as CommentDTO} showButtonBar={false} openUrl={openUrl} />
      ) : (
        <CommentedPost post={record as PostDTO | InspirationDTO} openUrl={openUrl} />
      )}
    </View>
  );
}

/**
 * A component of its own, so that its hook runs only once there is a post to read from.
 */
function CommentedPost({ post, openUrl }: { post: PostDTO | InspirationDTO; openUrl: Props['openUrl'] }) {
  const { author, pictureUrls, caption } = shownPost(post);
  const timeAgo = useTimeAgo(post.created);
  // The fallback to an empty object keeps the destructuring from throwing when the record has no
  // image or a null one.
  const { medium } = ('image' in post && (post.image as InspirationDTO['image'])) || {};
  // A medium image wins over the list. Without one, ['a', 'b'] gives 'a', and an empty list gives
  // undefined, which lets the caption in.
  const pictureUrl = medium ?? pictureUrls[0];
  return (
    <>
      <PostAuthor author={author} subString={timeAgo} />
      {pictureUrl ? (
        <BasicImage pictureUrl={pictureUrl} style={styles.picture} />
      ) : (
        Boolean(caption) && (
          <View style={styles.caption}>
            <CustomText autoLink phoneLink selectable openUrl={openUrl}>
              {caption}
            </CustomText>
          </View>
        )
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingTop: 10,
    paddingBottom: 10,
    marginBottom: 5,
    borderBottomWidth: 1,
    borderColor: color.slateLight,
  },
  // From edge to edge of the screen.
  picture: { marginHorizontal: -constant.CARD_PADDING, aspectRatio: 1 },
  caption: { padding: 10, borderRadius: 10, backgroundColor: color.whiteShadeDark },
});
