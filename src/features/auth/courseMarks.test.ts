import { withMarks } from './courseMarks';

test('hidden courses stay behind, favourites are marked, and every university is named', () => {
  const course = (courseName: string, courseCode = courseName) => ({
    courseCode,
    courseName,
    courseParts: [{ courseName: 'Exam' }],
  });
  const portal = [
    { institution: 'Norr', courses: [course('A'), course('B'), course('C', ''), course('D', '')] },
    { institution: 'Syd', courses: [course('B')] },
  ];
  expect(withMarks(portal, { interesting: ['A'], hidden: ['B', 'C'] })).toEqual([
    {
      institution: 'Norr',
      courses: [
        { ...course('A'), important: true },
        { ...course('D', ''), important: false },
      ],
    },
    { institution: 'Syd', courses: [] },
  ]);
});
