/*
 * Gives its children a function that leads to the people of a candidacy, and keeps the sheet for
 * several of them beside whatever the children draw.
 */
import { type ReactNode, useRef } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { UsersSlideUp } from '#/components/sheets/UsersSlideUp';
import { useAppSelector } from '#/core/hooks';
import { navigateToUser } from '#/core/navigation/navigateTo';

interface Props {
  candidateId: number;
  /** Gets what leads to them. */
  children: (open: () => void) => ReactNode;
}

/** The people behind a candidacy: one opens at once, several are offered. */
export function CandidateUsers({ candidateId, children }: Props) {
  const students = useAppSelector(({ electionCandidate }) => electionCandidate.items[candidateId]?.students);
  const sheet = useRef<SlideUpHandle>(null);
  // Exactly one person skips the sheet. None, or a candidacy that is not in the store yet, still
  // goes to the sheet.
  const open = () => {
    if (students?.length === 1) navigateToUser(students[0]);
    else sheet.current?.show();
  };
  return (
    <>
      {children(open)}
      <UsersSlideUp slideUpRef={sheet} users={students} />
    </>
  );
}
