import type { MemberRecord, ZelCardInfo } from '#/features/memberships/types';
import type { SavedCardDTO, SubscriptionDTO } from '#/features/wallet/types';
import type { CurrentStudent, StudentCourseDTO, VisitedStudent } from './types';

export interface UserState {
  /** The signed-in student; an empty record until fetched. */
  current: CurrentStudent;
  /** Students whose profiles were opened, by id. */
  items: Record<string, VisitedStudent>;
  loading: boolean;
  memberships: MemberRecord[];
  savedCards: SavedCardDTO[];
  subscriptions: SubscriptionDTO[];
  zelCard: ZelCardInfo;
  /** The student's roles at events; screens only ask whether there are any. */
  promoters: object[];
  /** Favourites and hidden courses whose marks an update may have taken away, until they have them again. */
  owedCourseMarks: StudentCourseDTO[];
  /** What the student may do in the clubs that they run; not there before it was asked for. */
  ownerClubs?: object[];
}

export const INITIAL_STATE: UserState = {
  current: {},
  items: {},
  loading: false,
  memberships: [],
  savedCards: [],
  subscriptions: [],
  zelCard: {},
  promoters: [],
  owedCourseMarks: [],
};
