import { navigationRef } from '#/core/navigation/navigationRef';
import { letGo } from '#/core/navigation/useLeave';
import { type AppStore, dispatch, getState } from '#/core/store';
import { tellLanguage } from '#/features/auth/tellLanguage';
import { finishCourseUpdate } from '#/features/auth/verification/updateCourses';
import { confirmMemberPayments } from '#/features/memberships/application/memberPayment';
import { StatusActions } from '#/features/notifications/statusActions';
import { confirmPaidOrders } from '#/features/shop/orders/confirmOrder';
import { onForeground } from '#/platform/appState';
import { tagUser } from '#/platform/crashReports';
import { spendLink } from '#/platform/pages/links';
import { stopPushes } from '#/platform/push';

/** What a student who is here again has to know, and the service about them. */
function catchUp() {
  const { instance } = getState().authentication;
  tagUser(instance?.studentId);
  if (!instance) return;
  dispatch(StatusActions.onStatusPollRequest());
  void confirmPaidOrders();
  void confirmMemberPayments();
  void finishCourseUpdate();
  tellLanguage();
}

/**
 * The first steps that are open belong to the student who was signed in, and wait for answers that never come. Only a
 * link that signs the next one in stays.
 */
function closeSteps() {
  const stack = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (stack?.routes[0].name !== 'Welcome') return;
  const link = stack.routes.findIndex(({ name }) => name === 'UseMagicLink');
  const routes = [stack.routes[0], ...(link > 0 ? stack.routes.slice(link) : [])];
  letGo(() => navigationRef.resetRoot({ ...stack, routes, index: routes.length - 1 }));
}

/** Does what is due whenever somebody signs in or out, and each time they come back to the app. */
export function followSession(store: AppStore) {
  const signedIn = () => store.getState().authentication.instance?.studentId;
  let student = signedIn();
  store.subscribe(() => {
    const last = student;
    student = signedIn();
    if (student === last) return;
    if (last) {
      closeSteps();
      stopPushes();
    }
    // Whichever mailed link started the app: a newer one may have signed in after it was refused.
    if (student) void spendLink('UseMagicLink');
    catchUp();
  });
  // A sign-out without a connection may not have ended them.
  if (!student) stopPushes();
  catchUp();
  onForeground(catchUp);
}
