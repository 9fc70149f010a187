import { InteractionManager } from 'react-native';

/**
 * The toolkit draws a list's further rows once the browser says that it is idle, which it may not do after a scroll.
 * With a time limit for its work it goes by the clock; the types don't know of it, since phones have none.
 */
export const keepDrawingLists = () =>
  (InteractionManager as unknown as { setDeadline: (milliseconds: number) => void }).setDeadline(16);
