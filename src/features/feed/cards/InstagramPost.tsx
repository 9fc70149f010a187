/*
 * Finds a post by its joined key, such as "INSTAGRAM_POST-12", and draws it as a post card. A post
 * that isn't found, or is of another kind, draws nothing; the card then gets the post's own `id`
 * instead of the key.
 */
import { ZelPostCard } from '../components/ZelPostCard';
import { getInstagramPostAuthor } from '../postAuthors';
import { usePost } from '../usePost';

interface Props {
  /** "INSTAGRAM_POST-12" */
  postId: string;
  openUrl?: (url: string) => void;
  showPinButton?: boolean;
}

/** What a club showed on Instagram, among the club's posts. */
export function InstagramPost({ postId, openUrl, showPinButton }: Props) {
  const post = usePost(postId);
  if (post?.targetEntityType !== 'INSTAGRAM_POST') return null;
  return (
    <ZelPostCard
      author={getInstagramPostAuthor(post)}
      postEntityType="INSTAGRAM_POST"
      postId={post.id}
      openUrl={openUrl}
      showPinButton={showPinButton}
    />
  );
}
