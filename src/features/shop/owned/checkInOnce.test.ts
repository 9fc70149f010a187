import { RequestError } from '#/core/RequestError';
import { checkInOnce } from './checkInOnce';

const LOST = new RequestError('No answer');
const DOWN = new RequestError('Down', { status: 503, data: '' });
const REFUSED = new RequestError('Refused', { status: 403, data: '' });

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T20:00:30.400+01:00') }));
afterEach(() => jest.useRealTimers());

/** The ticket was used so many seconds after the first try. */
const used = (seconds: number) => ({
  status: 'WRONG_TICKET_STATUS',
  userProduct: { userProductId: 1, usedDate: `2026-03-10 20:00:${30 + seconds}` },
});

test.each([
  ['only the answer was lost', [[LOST, used(0)]], ['SUCCESS']],
  ['it was lost again, and the guest waits', [[LOST, DOWN], [used(0)], [used(0)]], ['', 'SUCCESS', used(0).status]],
  ['another door was quicker than the next try', [[LOST, LOST], [used(5)]], ['', used(0).status]],
  ['another door had used it before', [[LOST, used(-20)]], [used(0).status]],
  ['the first try was refused', [[REFUSED], [used(0)]], ['', used(0).status]],
  ['it is of another kind', [[LOST, { ...used(0), status: 'WRONG_TICKET_TYPE' }]], ['WRONG_TICKET_TYPE']],
])('a ticket lets in one guest when %s', async (name, scans, expected) => {
  const outcomes: string[] = [];
  for (const answers of scans) {
    const send = async () => {
      const answer = answers.shift();
      if (answer instanceof Error || !answer) throw answer;
      return { status: 200, data: answer };
    };
    outcomes.push(
      await checkInOnce(name, send).then(
        ({ data }) => data.status,
        () => '',
      ),
    );
    jest.advanceTimersByTime(10_000);
  }
  expect(outcomes).toEqual(expected);
});
