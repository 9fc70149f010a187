/*
 * Serves two reads for the signed-in student: a poll that returns the ids of unlisted chat groups
 * and unseen notifications, and a paged list that shapes notifications for the app. Reading the
 * list also changes state, since it marks the entries of that page as seen.
 */
import { page } from '../http';
import type { Router } from '../router';
import { studentSummary } from '../views/summaries';
import { sized } from '../world/pictures';

export function notificationRoutes({ get }: Router) {
  get('/api/status/app/v3/poll', ({ world, student }) => ({
    chatgroupIdsNotSeen: world.chat
      .groupsOf(student.id)
      .filter(({ unlistedStudentIds }) => unlistedStudentIds.includes(student.id))
      .map(({ id }) => id),
    studentZelNotificationIdsNotSeen: world.notifications
      .of(student.id)
      .filter(({ seen }) => !seen)
      .map(({ id }) => id),
  }));

  get('/api/zelNotification/get', ({ world, student, query }) => {
    const listed = page(world.notifications.of(student.id), query);
    const content = listed.content.map(({ id, seen, created, byStudentId, text, opens, picture }) => {
      // Without a student behind the notification, the header falls back to a fixed name, and
      // image and appNavigationInitiator stay empty.
      const by = studentSummary(world, student, byStudentId);
      return {
        id,
        studentZelNotificationId: id,
        seen,
        created,
        zelNotification: {
          header: by?.fullName ?? 'Zeltora',
          text: student.language === 'sv' ? text.sv : text.en,
          image: by && sized(by.pictureUrl),
          displayImage: picture && sized(picture),
          appNavigation: opens && JSON.stringify(opens),
          appNavigationInitiator:
            by && JSON.stringify({ screen: 'Profile', params: { userId: by.id, name: by.fullName } }),
        },
      };
    });
    // This must follow the mapping above, so that the answer still carries the seen flags from
    // before this read.
    for (const entry of listed.content) entry.seen = true;
    return { ...listed, content };
  });
}
