/*
 * Looks up one post in the store by type and id and lays it out as a card: author, pictures, text,
 * hobbies, and the panel for likes and comments. One target object feeds the lookup, the likes,
 * the pin and the navigation, so they all speak of the same entity. Local state covers just the
 * unfolded text and the current carousel page.
 */
import { useState } from 'react';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { Carousel } from '#/components/containers/Carousel';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTimeAgo } from '#/core/useTimeAgo';
import type { PostAuthorInfo } from '../postAuthors';
import { entitySelector } from '../selectors';
import type { InspirationDTO, StudentPostDTO } from '../types';
import { CommentLikePanel } from './CommentLikePanel';
import { HobbyTags } from './HobbyTags';
import { PinButton } from './PinButton';
import { PostAuthor } from './PostAuthor';
import { PostImage } from './PostImage';
import { PostText } from './PostText';
import { Separator } from './Separator';

interface Props {
  author?: PostAuthorInfo;
  source?: PostAuthorInfo;
  postEntityType: 'STUDENT_POST' | 'INSTAGRAM_POST' | 'INSPIRATION';
  postId: number;
  /** Opens a link in the text. */
  openUrl?: (url: string) => void;
  /** For those who run the club or the event: they may pin and delete. */
  showPinButton?: boolean;
  /** Marks a pinned post. */
  showPin?: boolean;
}

/** What the three kinds can carry. */
type Shown = Omit<StudentPostDTO, 'targetEntityType' | 'studentPostId'> & Pick<InspirationDTO, 'inspirationCollection'>;

/** A short post, a club's Instagram post or a board picture, in a feed. */
export function ZelPostCard({
  author,
  source,
  postEntityType,
  postId,
  openUrl,
  showPinButton = false,
  showPin = false,
}: Props) {
  const navigation = useAppNavigation();
  const target = { entityType: postEntityType, entityId: postId };
  // The cast gives the three kinds one shape, so fields that a kind lacks have to be treated as
  // possibly missing.
  const post = useAppSelector((state) => entitySelector(state, target) as Shown | undefined);
  const timeAgo = useTimeAgo(post?.created);
  const [isExpanded, setExpanded] = useState(false);
  // Follows the carousel and goes along to the post screen when the post is opened. Without a
  // carousel it stays 0.
  const [index, setIndex] = useState(0);
  // Has to stay below the hooks: returning before one of them would change their number between
  // renders.
  if (!post) return null;

  const isBoardPicture = postEntityType === 'INSPIRATION';
  // Two or more images are used as they are. Otherwise there is one slot, filled by image or else
  // by the first of images; with neither it holds undefined, which the slides below leave out.
  const pictures = (post.images?.length ?? 0) > 1 ? (post.images ?? []) : [post.image ?? post.images?.[0]];
  const isPinned = post.important === true;
  // Board pictures offer no deletion here. Pinning is narrower still: the panel below adds it for
  // STUDENT_POST alone, so an Instagram post can be deleted but not pinned.
  const canDelete = showPinButton && !isBoardPicture;

  // A board picture opens in the image screen within its collection, the other kinds in the post
  // screen.
  const open = () => {
    if (isBoardPicture) {
      navigation.push('Image', { initialInspirationId: postId, collectionId: post.inspirationCollection?.id });
    } else navigation.push('PostScreen', { ...target, initialIdx: index });
  };
  // A picture without a default address yields an empty array, which flatMap removes. The length
  // thus counts just what can be drawn, and a carousel appears from two slides on.
  const slides = pictures.flatMap((picture, position) =>
    picture?.default ? (
      <PostImage
        key={position}
        {...target}
        pictureUrl={picture.default}
        loggedInUserLiked={post.loggedInUserLiked}
        navigateToPostScreen={open}
      />
    ) : (
      []
    ),
  );
  // With a picture in image the text gets 2 lines and a tap unfolds or folds it; without one it
  // gets 5 and a tap opens the post.
  const clampedLines = post.image?.default ? 2 : 5;

  // The pinned mark needs both showPin and a pinned post, so a list can leave it off.
  return (
    <CardWithTab type={isBoardPicture ? 'zelBoards' : 'zelNow'} isPinned={showPin && isPinned}>
      <PostAuthor
        {...target}
        author={author}
        source={source}
        subString={timeAgo}
        showDeleteButton={canDelete}
        zelClubId={post.zelClub?.id}
        zelEventId={post.zelEvent?.id}
      />
      {slides.length > 1 ? <Carousel onPage={setIndex}>{slides}</Carousel> : slides}
      <PostText
        caption={post.caption}
        lines={isExpanded ? undefined : clampedLines}
        onPress={post.image?.default ? () => setExpanded(!isExpanded) : open}
        openUrl={openUrl}
      />
      <HobbyTags hobbies={post.hobbies} />
      <Separator />
      <CommentLikePanel
        {...target}
        userLiked={post.loggedInUserLiked}
        commentCount={post.numberOfComments}
        extra={
          showPinButton && postEntityType === 'STUDENT_POST' ? (
            <PinButton {...target} isPinned={isPinned} style={{ flexGrow: 1 }} />
          ) : undefined
        }
      />
    </CardWithTab>
  );
}
