/*
 * Looks up a post by its key and draws it as a card with header, picture, text and a panel for
 * likes and comments. The only state of its own is whether the text is unfolded.
 */
import { useState } from 'react';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CardHeader } from '../components/CardHeader';
import { CommentLikePanel } from '../components/CommentLikePanel';
import { PostImage } from '../components/PostImage';
import { PostText } from '../components/PostText';
import { Separator } from '../components/Separator';
import { usePost } from '../usePost';

interface Props {
  /** "COMPANY_POST-12", or an Instagram post's. */
  postId: string;
  openUrl?: (url: string) => void;
}

/** An employer's post, or an Instagram post in everybody's feed. */
export function CompanyPost({ postId, openUrl }: Props) {
  const post = usePost(postId);
  const [isExpanded, setExpanded] = useState(false);
  // Covers a post that is not known, and rules out student posts so that the fields below exist on
  // its type.
  if (!post || post.targetEntityType === 'STUDENT_POST') return null;

  const target = { entityType: post.targetEntityType, entityId: post.id };
  // For other posts the empty object leaves all three undefined.
  const { zelClub, image, images } = post.targetEntityType === 'INSTAGRAM_POST' ? post : {};
  // With `||` an empty address also falls through to the next source; without any, no picture is
  // drawn.
  const pictureUrl = post.imageUrl || image?.default || images?.[0]?.default;
  return (
    <CardWithTab type="zelPosts">
      <CardHeader company={post.company} zelClub={post.company ? undefined : zelClub} posted={post.created} />
      {pictureUrl && <PostImage {...target} pictureUrl={pictureUrl} loggedInUserLiked={post.loggedInUserLiked} />}
      <PostText
        caption={post.caption || post.postText}
        lines={isExpanded ? undefined : 2}
        onPress={() => setExpanded(!isExpanded)}
        openUrl={openUrl}
      />
      <Separator />
      <CommentLikePanel {...target} userLiked={post.loggedInUserLiked} commentCount={post.numberOfComments} />
    </CardWithTab>
  );
}
