import { useAppSelector } from '#/core/hooks';
import { postSelector } from './selectors';

/** A post by its kind and number; the card that shows it redraws when that post changes, and only then. */
export const usePost = (key: string) => useAppSelector((state) => postSelector(state, key));
