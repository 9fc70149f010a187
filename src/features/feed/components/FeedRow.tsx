/*
 * Picks the card for one feed entry by its feedPostType and draws it inside an error boundary of
 * its own, so that an entry that throws while rendering leaves the other rows standing. Posts and
 * inspirations are handed just an identifier, while the suggestion cards get the whole item. The
 * memo around the row compares item and openUrl by identity, which decides whether the switch runs
 * again.
 */
import { memo } from 'react';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { COMPANY_POST_ID, STUDENT_POST_ID } from '#/core/requests/actionTypes';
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
import type { FeedItemDTO } from '../types';

interface Props {
  item: FeedItemDTO;
  /**
   * Should keep its identity between renders of the list: a new arrow function each time would
   * defeat the memo and draw the row again.
   */
  openUrl: (url: string) => void;
}

function FeedCard({ item, openUrl }: Props) {
  switch (item.feedPostType) {
    case 'studentPost':
      // Without a record there is no id to build, so the && ends here and the row stays empty.
      return item.object && <StudentPost postId={STUDENT_POST_ID(item.object)} openUrl={openUrl} />;
    case 'companyPost':
    case 'instagramPost':
      // Instagram posts share the card and the id function of company posts, so a change to either
      // touches both kinds.
      return item.object && <CompanyPost postId={COMPANY_POST_ID(item.object)} openUrl={openUrl} />;
    case 'inspiration':
      return item.object && <Inspiration inspirationId={item.object.id} openUrl={openUrl} />;
    case 'multipleInspirations':
      // Hands on the ids in the order of the objects: records 5 and 8 become [5, 8], and an entry
      // without objects becomes an empty list.
      return <MultipleInspirations inspirationIds={(item.objects ?? []).map(({ id }) => id)} openUrl={openUrl} />;
    case 'zelEvent':
      return <ZelEvent zelEvent={item.object} />;
    case 'relatedStudents':
    case 'courseBuddies':
      return <Buddies item={item} />;
    case 'relatedZelClubs':
      return <RelatedZelClubs item={item} />;
    case 'totalZelCoinsRating':
    case 'institutionZelCoinsRating':
      return <ZelCoinsRating item={item} />;
    case 'inspirationCollections':
      return <InspirationCollections item={item} />;
    case 'relatedCompanies':
      return <RelatedCompanies item={item} />;
    case 'workExperienceInspirations':
      return <WorkExperienceInspirations item={item} />;
    case 'coursesNotRated':
      return <CoursesNotRated item={item} />;
    case 'zelTraitStudent':
      return <ZelTraitStudent item={item} />;
    default:
      // A kind that this version of the app does not know.
      return null;
  }
}

/** One entry of the feed. Drawn again only when it is another entry: posts follow the store by themselves. */
export const FeedRow = memo((props: Props) => (
  <ErrorBoundary>
    <FeedCard {...props} />
  </ErrorBoundary>
));
