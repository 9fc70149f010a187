/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();

const scores = { difficulty: 1, teacher: 5, whatLearnt: 3, tempo: 3, funny: 3 };
const rate = (courseId: number, more = {}) => ({ course: { courseId }, extraInfo: '', ...scores, ...more });

test('only those who have taken a course rate it, each of them once, and the averages follow', async () => {
  const { education, students } = app.world;
  const [taken] = students.get(1).courses;
  const other = education.courses.find(({ id }) => !students.get(1).courses.some(({ courseId }) => courseId === id))!;
  education.ratings = [];
  education.rate(2, 'course', taken.courseId, { ...scores, difficulty: 4 }, 'Bra');

  const student = await app.signIn(1);
  expect((await student.post('/api/course/rate', rate(other.id))).status).toBe(403);
  expect((await student.post('/api/course/rate', rate(taken.courseId, { tempo: 6 }))).status).toBe(400);
  await student.post('/api/course/rate', rate(taken.courseId, { difficulty: 5 }));
  await student.post('/api/course/rate', rate(taken.courseId, { extraInfo: 'Svår' }));
  expect((await student.get(`/api/course/${taken.courseId}`)).data).toMatchObject({
    hasRead: true,
    hasRated: true,
    numberOfCourseRatings: 2,
    averageDifficultyScore: 2.5,
    averageTeacherScore: 5,
    averageScore: 3.3,
    courseRatings: [{ extraInfo: 'Svår', student: { id: 1 } }, { extraInfo: 'Bra' }],
  });
});

test('the search finds every kind of thing, what one has to do with first', async () => {
  const student = await app.signIn(1);
  const search = async (query: string) => (await student.get(`/api/search/v4/?${query}`)).data;
  const { content, last } = await search('q=en&size=100');
  expect(new Set(content.map(({ entityType }: { entityType: string }) => entityType)).size).toBe(6);
  const connections = content.map(({ connected }: { connected: boolean }) => connected);
  expect(connections.lastIndexOf(true)).toBeLessThan(connections.indexOf(false));
  expect(last).toBe(true);
  expect((await search('q=zk101&entityTypes=COURSE,COMPANY')).content).toMatchObject([{ id: 1, entityType: 'COURSE' }]);
  expect((await search('q=marta strom')).content).toMatchObject([{ name: 'Märta Ström' }]);
  expect((await search('q=märtå')).content).toEqual([]);
});
