import { useState } from 'react';

/** A box to tick before a button works. A press on the waiting button points the student to the box. */
export function useConsent(startsTicked = false) {
  const [checked, setChecked] = useState(startsTicked);
  const [attention, setAttention] = useState(false);
  const onToggle = () => {
    setChecked(!checked);
    setAttention(false);
  };
  return { given: checked, ask: () => setAttention(true), box: { checked, attention, onToggle } };
}

export type Consent = ReturnType<typeof useConsent>;
