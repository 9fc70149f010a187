import { showAlert } from '#/platform/window/alert';
import { setAppStore } from '../store';
import { createOnce, deleteOnce, orAgain } from './lostAnswers';
import { RequestError } from './RequestError';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

setAppStore({ getState: () => ({ authentication: {} }) } as never);
beforeEach(() => jest.clearAllMocks());

const lost = () => new RequestError('No answer');
const answer = (status: number, data: unknown = '') => new RequestError('Refused', { status, data });

/** What becomes of each try: the service does it or not, its answer comes or not, and the list can be had or not. */
type Day = 'fine' | 'answer lost' | 'answer and list lost' | 'not heard' | 'broken' | 'refused';

/** A shelf on which something of the same name lies already. */
function shelf() {
  const records = [{ id: 1, label: 'Mugg' }];
  let isCut = false;
  const create = (day: Day, values: { label: string; price?: number }) =>
    createOnce<{ id: number; label: string }>(values, {
      place: expect.getState().currentTestName ?? '',
      list: async () => {
        if (isCut) throw lost();
        return { status: 200, data: [...records] };
      },
      send: async () => {
        if (day === 'refused') throw answer(409);
        if (day === 'broken') throw answer(500);
        if (day === 'not heard') throw lost();
        const made = { id: records.length + 1, label: values.label.trim() };
        records.push(made);
        isCut = day === 'answer and list lost';
        if (day !== 'fine') throw lost();
        return { status: 200, data: made };
      },
      id: 'id',
      name: 'label',
    }).then(
      ({ data }) => data.id,
      () => {
        isCut = false;
        return 'failed';
      },
    );
  return { records, create };
}

test.each<[Day[], (number | string)[]]>([
  [['answer lost'], [2]],
  [
    ['answer lost', 'fine'],
    [2, 3],
  ],
  [
    ['answer and list lost', 'fine', 'fine'],
    ['failed', 2, 3],
  ],
  [
    ['not heard', 'fine'],
    ['failed', 2],
  ],
  [
    ['broken', 'answer lost'],
    ['failed', 2],
  ],
  [
    ['refused', 'fine'],
    ['failed', 2],
  ],
])('who creates on days that are %j gets %j', async (days, outcomes) => {
  const { records, create } = shelf();
  const seen = [];
  for (const day of days) seen.push(await create(day, { label: 'Mugg ' }));
  expect(seen).toEqual(outcomes);
  expect(records).toHaveLength(Math.max(...outcomes.filter((outcome) => typeof outcome === 'number')));
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ['stands, without the changes', { label: 'Mugg', price: 60 }, 2],
  ['stands beside what has another name', { label: 'Muggar', price: 50 }, 3],
])('what was created at the first try %s made since, and that is told', async (_, changed, outcome) => {
  const { records, create } = shelf();
  await create('answer and list lost', { label: 'Mugg', price: 50 });
  expect(await create('fine', changed)).toBe(outcome);
  expect(records).toHaveLength(outcome);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('the same an hour later is meant anew', async () => {
  const { create } = shelf();
  await create('answer and list lost', { label: 'Mugg' });
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 3_600_000);
  expect(await create('fine', { label: 'Mugg' })).toBe(3);
});

test('an older one that the app had not seen does not pass for what never arrived', async () => {
  const written = { id: 1, content: 'Grattis!', created: '2026-12-01 12:00:00' };
  const creation = createOnce<typeof written>(written, {
    place: 'comments',
    list: async () => ({ status: 200, data: [written] }),
    known: [{ id: 2, content: 'Tack!', created: '2026-12-02 12:00:00' }],
    send: () => Promise.reject(lost()),
    id: 'id',
    name: 'content',
  });
  await expect(creation).rejects.toThrow('No answer');
});

test('what one student has sent is not sent again for the next', async () => {
  let studentId = 1;
  setAppStore({ getState: () => ({ authentication: { instance: { studentId } } }) } as never);
  const send = jest.fn(async () => {
    studentId = 2;
    throw lost();
  });
  await expect(orAgain(send)).rejects.toThrow('No answer');
  expect(send).toHaveBeenCalledTimes(1);
});

test.each<[string, (RequestError | null)[], isDeleted: boolean, isLeaving?: boolean]>([
  ['its answer was lost', [lost(), answer(404)], true],
  ['the service broke down over it', [answer(500), null], true],
  ['somebody else has deleted it', [answer(404, { code: 'NOT_FOUND' })], true],
  ['nothing gets through', [lost(), lost()], false],
  ['it may not go', [answer(409)], false],
  ['who has left by it may not ask again', [lost(), answer(403)], true, true],
  ['somebody may not do it at all', [answer(403)], false, true],
  ['a network wants a sign-in before it lets who leaves ask again', [lost(), answer(403, '<html>')], false, true],
  ['another page stands in for the service', [answer(404, '<html>Not found</html>'), lost()], false],
])('when %s', async (_, outcomes, isDeleted, isLeaving = false) => {
  const send = jest.fn(async () => {
    const error = outcomes.shift();
    if (error) throw error;
    return { status: 200, data: null };
  });
  expect(
    await deleteOnce(send, isLeaving).then(
      () => true,
      () => false,
    ),
  ).toBe(isDeleted);
  expect(outcomes).toEqual([]);
});
