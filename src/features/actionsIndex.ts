/** Every creator of actions, by the group whose types it makes. For callers outside src/. */

export { NotificationActions } from '#/features/notifications/notificationActions';
export { PushNotificationActions } from '#/features/notifications/pushActions';
export { StatusActions } from '#/features/notifications/statusActions';
export { AuthenticationActions } from './auth/actions';
export { ChatActions } from './chat/actions';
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
