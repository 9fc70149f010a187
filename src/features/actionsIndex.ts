/** Every action group of the app. */
export { AuthenticationActions } from './auth/actions';
export { ChatActions } from './chat/actions';
export { StatusActions } from './chat/statusActions';
export { ZelClubActions } from './clubs/actions';
export { CompanyActions, CourseActions, SearchActions, UniversityActions } from './education/actions';
export {
  CommentActions,
  FeedActions,
  FollowActions,
  InspirationActions,
  LikeActions,
  PostActions,
  ZelNowActions,
} from './feed/actions';
export { MembershipActions } from './memberships/actions';
export { BuddyActions, MetadataActions, UserActions } from './profile/actions';
export { FeedbackActions } from './settings/actions';
