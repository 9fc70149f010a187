import { Buddies } from './cards/Buddies';
import { CompanyPost } from './cards/CompanyPost';
import { CoursesNotRated } from './cards/CoursesNotRated';
import { Inspiration } from './cards/Inspiration';
import { InspirationCollections } from './cards/InspirationCollections';
import { InstagramPost } from './cards/InstagramPost';
import { MultipleInspirations } from './cards/MultipleInspirations';
import { RelatedCompanies } from './cards/RelatedCompanies';
import { RelatedZelClubs } from './cards/RelatedZelClubs';
import { StudentPost } from './cards/StudentPost';
import { WorkExperienceInspirations } from './cards/WorkExperienceInspirations';
import { ZelCoinsRating } from './cards/ZelCoinsRating';
import { ZelEvent } from './cards/ZelEvent';
import { ZelTraitStudent } from './cards/ZelTraitStudent';
import { CoursesNotAsked } from './spare/CoursesNotAsked';
import { CourseTopic } from './spare/CourseTopic';
import { CreateZelNow } from './spare/CreateZelNow';
import { InstitutionTopic } from './spare/InstitutionTopic';
import { InviteCodes } from './spare/InviteCodes';

/** Every card of a feed by its name. */
export const feedCardIndex = {
  CompanyPost,
  StudentPost,
  InstagramPost,
  Inspiration,
  MultipleInspirations,
  ZelEvent,
  CreateZelNow,
  InspirationCollections,
  Buddies,
  RelatedZelClubs,
  ZelCoinsRating,
  RelatedCompanies,
  WorkExperienceInspirations,
  CoursesNotRated,
  ZelTraitStudent,
  CourseTopic,
  InstitutionTopic,
  CoursesNotAsked,
  InviteCodes,
};
