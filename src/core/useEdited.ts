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
  rules,
  refresh,
  onSubmit,
  onFailed = tellFailure,
}: Options<Values>) {
  const [known, setKnown] = useState(stored);
  const [edited, edit] = useState(stored);
  if (!isEqual(known, stored)) {
    setKnown(stored);
    edit(layOver(stored, { before: known, after: edited }, rules));
  }
  const send = () => onSubmit(edited);
  const [ask, isAsking] = useNewestFirst({ refresh, send, onFailed });
  return { edited, edit, submit: ask ?? send, isAsking, isChanged: !isEqual(edited, stored) };
}
