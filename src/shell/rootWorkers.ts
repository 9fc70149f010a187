import type { Route } from '#/core/requests/workers';
import { authenticationWorkers } from '#/features/auth/workers';
import { chatWorkers } from '#/features/chat/workers';
import { clubWorkers } from '#/features/clubs/workers';
import { educationWorkers } from '#/features/education/workers';
import { ticketWorkers } from '#/features/events/ticketWorkers';
import { eventWorkers } from '#/features/events/workers';
import {
  commentWorkers,
  feedWorkers,
  followWorkers,
  inspirationWorkers,
  likeWorkers,
  zelNowWorkers,
} from '#/features/feed/workers';
import { membershipWorkers } from '#/features/memberships/workers';
import { notificationWorkers } from '#/features/notifications/notificationWorkers';
import { pushNotificationWorkers } from '#/features/notifications/pushWorkers';
import { statusWorkers } from '#/features/notifications/statusWorkers';
import { metadataWorkers, userWorkers } from '#/features/profile/workers';
import { feedbackWorkers } from '#/features/settings/workers';
import { productWorkers } from '#/features/shop/workers';
import { walletWorkers } from '#/features/wallet/workers';

/** Every request that reaches the service. */
export const rootWorkers: Route[] = [
  ...authenticationWorkers,
  ...metadataWorkers,
  ...userWorkers,
  ...feedWorkers,
  ...inspirationWorkers,
  ...likeWorkers,
  ...followWorkers,
  ...commentWorkers,
  ...zelNowWorkers,
  ...statusWorkers,
  ...chatWorkers,
  ...notificationWorkers,
  ...pushNotificationWorkers,
  ...clubWorkers,
  ...membershipWorkers,
  ...educationWorkers,
  ...eventWorkers,
  ...ticketWorkers,
  ...feedbackWorkers,
  ...productWorkers,
  ...walletWorkers,
];
