import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { onForeground } from '#/platform/appState';

/** Doubled after each failure, so that a picture that is gone for good is soon left alone. */
const FIRST_PAUSE_MS = 1000;
/** A longer pause would be more than a timer can hold, and it would end at once. */
const MOST_DOUBLINGS = 20;

/** Every picture of the app. One that did not load is asked for again: by itself it would stay empty until a restart. */
export function Picture(props: ImageProps) {
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState(-1);

  useEffect(() => {
    if (failedAttempt !== attempt) return;
    const drawAnew = () => setAttempt(attempt + 1);
    const timer = setTimeout(drawAnew, FIRST_PAUSE_MS * 2 ** Math.min(attempt, MOST_DOUBLINGS));
    const stopListening = onForeground(drawAnew);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [attempt, failedAttempt]);

  return <Image key={attempt} {...props} onError={() => setFailedAttempt(attempt)} />;
}
