const SHOWN = 3;

/** The first names of the first three, and how many more there are. */
export function namesOf(students: { firstName?: string }[]) {
  const names = students
    .slice(0, SHOWN)
    .map(({ firstName }) => firstName)
    .join(', ');
  return students.length > SHOWN ? `${names} + ${students.length - SHOWN}` : names;
}
