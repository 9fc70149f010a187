import { useEffect, useRef } from 'react';

/** Whether what calls this is drawn no more, as after a sign-out, which closes screens that don't hear of it. */
export function useIsGone() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return () => isGone.current;
}
