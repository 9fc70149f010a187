/** Stockholm's wall clock, in the form in which the service writes times. */
const clock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Europe/Stockholm',
  dateStyle: 'short',
  timeStyle: 'medium',
});
export const serverTime = (date = new Date()) => clock.format(date);

export const minutesAgo = (minutes: number) => serverTime(new Date(Date.now() - minutes * 60_000));

export const inDays = (days: number, hour: number) =>
  `${serverTime(new Date(Date.now() + days * 86_400_000)).slice(0, 10)} ${String(hour).padStart(2, '0')}:00:00`;
