const plain = (name: string) => name.normalize('NFD').replace(/\p{M}/gu, '');

/** Whether a text finds something by one of its names. Who writes "strom" may mean Ström, but not the reverse. */
export function isFound(text: string | undefined, ...names: (string | undefined)[]) {
  const wanted = (text ?? '').trim().toLowerCase();
  return names
    .flatMap((name) => (name === undefined ? [] : [name, plain(name)]))
    .some((name) => name.toLowerCase().includes(wanted));
}
