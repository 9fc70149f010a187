/** What was taken out of a list before the service had agreed, and from where. */
export type RemovedEntries = Record<string, { index: number; entry: unknown }>;

export function takeOut<Entry>(
  removed: RemovedEntries,
  key: string,
  list: Entry[] | undefined,
  isMeant: (entry: Entry) => boolean,
) {
  const index = list?.findIndex(isMeant) ?? -1;
  if (list && index >= 0) removed[key] = { index, entry: list.splice(index, 1)[0] };
}

/** The service refused. The list may have been fetched anew since, with the entry in it. */
export function putBack<Entry>(
  removed: RemovedEntries,
  key: string,
  list: Entry[] | undefined,
  isMeant: (entry: Entry) => boolean,
) {
  const former = removed[key];
  delete removed[key];
  if (former && list && !list.some(isMeant)) list.splice(former.index, 0, former.entry as Entry);
}
