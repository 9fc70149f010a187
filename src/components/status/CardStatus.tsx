import type { LoadState } from '#/core/useLoad';
import { ActivityIndicator } from './ActivityIndicator';
import { LoadFailed } from './LoadFailed';

interface Props {
  state: LoadState;
  onRetry: () => void;
}

/** Stands in a card for what is on its way, did not come, or is not to be had. */
export const CardStatus = ({ state, onRetry }: Props) =>
  state === 'loading' ? <ActivityIndicator style={{ padding: 10 }} /> : <LoadFailed state={state} onRetry={onRetry} />;
