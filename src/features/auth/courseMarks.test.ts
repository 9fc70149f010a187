import { marksFor, marksOf, toCoursesRequest, withFavourites, withMark } from './courseMarks';

/** A profile, whose courses get new ids with each update. */
const read = (first: number) => [
  { studentCourseId: first, important: true, visible: true, course: { id: 11, courseCode: 'A1', titleSv: 'Algebra' } },
  { studentCourseId: first + 1, important: false, visible: true, course: { id: 12, titleSv: 'Statistik' } },
  // Older answers say nothing of what is hidden.
  { studentCourseId: first + 2, course: { id: 13, courseCode: 'C3', titleSv: 'Folkrätt' } },
];

test('of the courses those are sent that have a mark or had one, also when they have got other ids meanwhile', () => {
  const [, statistics, law] = read(1).map(({ course }) => course);
  const marks = withMark(withMark(marksOf(read(1)), statistics, 'hidden'), law, 'important');
  expect(toCoursesRequest(read(21), marks)).toEqual([
    { studentCourseId: 21, important: true, visible: true },
    { studentCourseId: 22, important: false, visible: false },
    { studentCourseId: 23, important: true, visible: true },
  ]);
});

test('the portal may know a course by another code, and every university is named', () => {
  const [algebra, law] = [
    { courseCode: 'A1', courseName: 'Algebra, grundkurs', courseParts: [{ courseName: 'Exam' }] },
    { courseCode: '', courseName: 'Folkrätt', courseParts: [] },
  ];
  const portal = [
    { institution: 'Norr', courses: [algebra, law] },
    { institution: 'Syd', courses: [] },
  ];
  const marks = marksFor([algebra, law], marksOf(read(1)));
  expect(withFavourites(portal, marks)).toEqual([
    {
      institution: 'Norr',
      courses: [
        { ...algebra, important: true },
        { ...law, important: false },
      ],
    },
    { institution: 'Syd', courses: [] },
  ]);
  const favourite = { studentCourseId: 21, important: true, visible: true };
  const openLaw = { studentCourseId: 23, important: false, visible: true };
  expect(toCoursesRequest(read(21), marks)).toEqual([favourite, { ...openLaw, visible: false }]);
  // What is opened again doesn't stay hidden under the profile's own code.
  expect(toCoursesRequest(read(21), withMark(marks, law, 'visible'))).toEqual([favourite, openLaw]);
});
