/** How far the service's clock is ahead of this device's, which its owner may have set by hand. */
let ahead = 0;

/** When the last answer was written that told the time. */
let told = 0;

/** Now, by the clock that opens sales and ends reservations. */
export const serviceNow = () => Date.now() + ahead;

/**
 * Takes the time from an answer, which tells it in whole seconds. A clock that finds the answer written while it was
 * waited for is right as it is, however slow the connection. What may come from a store on the way is believed only if
 * it was written after all that was heard before.
 */
export function hearTime(date: string | null | undefined, askedAt: number, mayBeOld = false) {
  const written = Date.parse(date ?? '');
  if (!written || (mayBeOld && written <= told)) return;
  told = written;
  const isRight = askedAt + ahead < written + 1000 && written <= serviceNow();
  if (!isRight) ahead = written - Date.now();
}
