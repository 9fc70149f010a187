/** Every creator of actions, by the group whose types it makes. For callers outside src/. */
export { AuthenticationActions } from './auth/actions';
export { ChatActions } from './chat/actions';
export { NotificationActions } from './chat/notificationActions';
export { PushNotificationActions } from './chat/pushActions';
export { StatusActions } from './chat/statusActions';
export { ZelClubActions } from './clubs/actions';
export { CompanyActions, CourseActions, SearchActions, UniversityActions } from './education/actions';
export { ZelEventActions } from './events/actions';
export { TicketActions } from './events/ticketActions';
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
export { ZelProductActions } from './shop/actions';
