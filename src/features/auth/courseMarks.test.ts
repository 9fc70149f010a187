import { withMarks } from './courseMarks';

test('hidden courses stay behind, favourites are marked, and every university is named', () => {
  const course = (courseCode: string) => ({
    courseCode,
    courseName: courseCode,
    courseParts: [{ courseName: 'Exam' }],
  });
  const portal = [
    { institution: 'Norr', courses: [course('A'), course('B')] },
    { institution: 'Syd', courses: [course('B')] },
  ];
  expect(withMarks(portal, { interesting: ['A'], hidden: ['B'] })).toEqual([
    { institution: 'Norr', courses: [{ ...course('A'), important: true }] },
    { institution: 'Syd', courses: [] },
  ]);
});
