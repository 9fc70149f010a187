import { type ComponentType, memo } from 'react';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { COMPANY_POST_ID } from '#/core/actionTypes';
import { Buddies } from '../cards/Buddies';
import { CompanyPost } from '../cards/CompanyPost';
import { CoursesNotRated } from '../cards/CoursesNotRated';
import { Inspiration } from '../cards/Inspiration';
import { InspirationCollections } from '../cards/InspirationCollections';
import { MultipleInspirations } from '../cards/MultipleInspirations';
import { RelatedCompanies } from '../cards/RelatedCompanies';
import { RelatedZelClubs } from '../cards/RelatedZelClubs';
import { StudentPost } from '../cards/StudentPost';
import { WorkExperienceInspirations } from '../cards/WorkExperienceInspirations';
import { ZelCoinsRating } from '../cards/ZelCoinsRating';
import { ZelEvent } from '../cards/ZelEvent';
import { ZelTraitStudent } from '../cards/ZelTraitStudent';
import type { EventTeaser, FeedItemDTO, PostDTO } from '../types';

/** Cards that read the whole entry. */
const CARDS: Record<string, ComponentType<{ item: never }> | undefined> = {
  relatedStudents: Buddies,
  courseBuddies: Buddies,
  relatedZelClubs: RelatedZelClubs,
  totalZelCoinsRating: ZelCoinsRating,
  institutionZelCoinsRating: ZelCoinsRating,
  inspirationCollections: InspirationCollections,
  relatedCompanies: RelatedCompanies,
  workExperienceInspirations: WorkExperienceInspirations,
  coursesNotRated: CoursesNotRated,
  zelTraitStudent: ZelTraitStudent,
};

interface Props {
  item: FeedItemDTO;
  openUrl: (url: string) => void;
}

function FeedCard({ item, openUrl }: Props) {
  const { feedPostType, object, objects } = item;
  const Card = CARDS[feedPostType];
  if (Card) return <Card item={item as never} />;
  if (feedPostType === 'multipleInspirations') {
    return <MultipleInspirations inspirationIds={(objects ?? []).map(({ id }) => id ?? 0)} openUrl={openUrl} />;
  }
  if (!object) return null;
  if (feedPostType === 'studentPost') {
    return <StudentPost postId={COMPANY_POST_ID(object as PostDTO)} openUrl={openUrl} />;
  }
  if (feedPostType === 'companyPost' || feedPostType === 'instagramPost') {
    return <CompanyPost postId={COMPANY_POST_ID(object as PostDTO)} openUrl={openUrl} />;
  }
  if (feedPostType === 'inspiration') return <Inspiration inspirationId={object.id ?? 0} openUrl={openUrl} />;
  // A kind that this version of the app does not know shows nothing.
  return feedPostType === 'zelEvent' ? <ZelEvent zelEvent={object as EventTeaser} /> : null;
}

/** One entry of the feed. Drawn again only when it is another entry: posts follow the store by themselves. */
export const FeedRow = memo((props: Props) => (
  <ErrorBoundary>
    <FeedCard {...props} />
  </ErrorBoundary>
));
