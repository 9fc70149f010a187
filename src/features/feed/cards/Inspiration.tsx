/*
 * Turns the number of a picture into a post card. The picture is read from the store to work out
 * author and source, while the card itself gets just the kind and the number.
 */
import { useAppSelector } from '#/core/hooks';
import { ZelPostCard } from '../components/ZelPostCard';
import { getInspirationAuthor, getInspirationSource } from '../postAuthors';

interface Props {
  inspirationId: number;
  openUrl?: (url: string) => void;
}

/** A new picture on somebody's board. */
export function Inspiration({ inspirationId, openUrl }: Props) {
  const picture = useAppSelector((state) => state.inspiration.list[inspirationId]);
  return (
    <ZelPostCard
      author={getInspirationAuthor(picture)}
      source={getInspirationSource(picture)}
      postEntityType="INSPIRATION"
      postId={inspirationId}
      openUrl={openUrl}
    />
  );
}
