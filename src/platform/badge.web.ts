/** Shows on the icon of an installed page; elsewhere it has no effect. */
export const setBadge = (count: number): void => {
  navigator.setAppBadge?.(count).catch(() => undefined);
};
