import { ActivityIndicator } from './ActivityIndicator';
import { LoadFailed } from './LoadFailed';

interface Props {
  failed: boolean;
  onRetry: () => void;
}

/** Stands in a card for what is on its way, or did not come. */
export const CardStatus = ({ failed, onRetry }: Props) =>
  failed ? <LoadFailed onRetry={onRetry} /> : <ActivityIndicator style={{ padding: 10 }} />;
