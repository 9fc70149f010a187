/** How far the service's clock is ahead of this device's, which its owner may have set by hand. */
let ahead = 0;

/** Now, by the clock that opens sales and ends reservations. */
export const serviceNow = () => Date.now() + ahead;

/**
 * Takes the time from an answer, which tells it in whole seconds. A clock that finds the answer written while it was
 * waited for is right as it is, however slow the connection.
 */
export function hearTime(date: string | null | undefined, askedAt: number) {
  const written = Date.parse(date ?? '');
  const isRight = askedAt + ahead < written + 1000 && written <= serviceNow();
  if (written && !isRight) ahead = written - Date.now();
}
