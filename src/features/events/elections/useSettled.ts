import { useEffect, useState } from 'react';

const PAUSE_MS = 350;

/**
 * A value as it was when the student last paused. Rows that move at once would slip away under a finger that taps
 * twice, and the second tap would hit somebody else.
 */
export function useSettled<Value>(value: Value) {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
