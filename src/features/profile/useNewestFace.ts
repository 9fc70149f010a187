import { useAppSelector } from '#/core/hooks';

interface Face {
  id?: number;
  firstName?: string;
  fullName?: string;
  pictureUrl?: string | null;
}

/** Posts and comments show their authors as they were when they were read. One's own face is known better. */
export function useNewestFace<Student extends Face>(student: Student | null | undefined) {
  const own = useAppSelector(({ user: { current } }) => (current.id && current.id === student?.id ? current : null));
  if (!student || !own) return student;
  const { firstName, fullName, pictureUrl } = own;
  return { ...student, firstName, fullName, pictureUrl };
}
