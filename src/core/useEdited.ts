import { useState } from 'react';
import { isEqual } from './isEqual';
import { type FieldRules, layOver } from './layOver';
import type { Ask } from './requests/askTogether';
import type { RequestError } from './requests/RequestError';
import { tellFailure } from './requests/tellFailure';
import { useNewestFirst } from './useNewestFirst';

interface Options<Values> {
  /** How things stand in the store by now. */
  stored: Values;
  /** Behind another page: what comes and goes there meanwhile is nothing that the student has seen. */
  isBehind?: boolean;
  rules?: FieldRules;
  /** Asks anew for them, where other phones change them too. */
  refresh?: Ask;
  onSubmit: (values: Values) => void;
  /** In place of the general alert, where they did not come. */
  onFailed?: (error: RequestError) => void;
}

/** What is picked and marked in lists, over what becomes of them meanwhile; as `useRecordForm`, without its fields. */
export function useEdited<Values extends object>({
  stored,
  isBehind = false,
  rules,
  refresh,
  onSubmit,
  onFailed = tellFailure,
}: Options<Values>) {
  const [known, setKnown] = useState(stored);
  const [edited, edit] = useState(stored);
  const send = () => onSubmit(edited);
  const [ask, isAsking] = useNewestFirst({ refresh, send, onFailed });
  // What is being sent has to be laid over the newest, wherever the student is by now.
  if ((!isBehind || isAsking) && !isEqual(known, stored)) {
    setKnown(stored);
    edit(layOver(stored, { before: known, after: edited }, rules));
  }
  return { edited, edit, submit: ask ?? send, isAsking, isChanged: !isEqual(edited, stored) };
}
