/*
 * Finds a student's post by its key and draws it as a post card, or nothing if it is missing or of
 * another kind.
 */
import { ZelPostCard } from '../components/ZelPostCard';
import { getStudentPostAuthor, getStudentPostSource } from '../postAuthors';
import { usePost } from '../usePost';

interface Props {
  /** "STUDENT_POST-12" */
  postId: string;
  openUrl?: (url: string) => void;
  /** Names the club or the event, where the list itself does not. */
  includeSource?: boolean;
  showPinButton?: boolean;
  showPin?: boolean;
}

/**
 * `card` holds the remaining props and is spread first, so the author, source, kind and number
 * worked out below win over it.
 */
export function StudentPost({ postId, includeSource = true, ...card }: Props) {
  const post = usePost(postId);
  if (post?.targetEntityType !== 'STUDENT_POST') return null;
  return (
    <ZelPostCard
      {...card}
      author={getStudentPostAuthor(post)}
      source={includeSource ? getStudentPostSource(post) : undefined}
      postEntityType="STUDENT_POST"
      postId={post.id}
    />
  );
}
