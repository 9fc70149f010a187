import { RequestError } from '#/core/requests/RequestError';
import { hearTime } from '#/core/serviceClock';
import { setAppStore } from '#/core/store';
import type { CheckInResult } from '../types';
import { checkInOnce, forgetOpenTries } from './checkInOnce';

setAppStore({ getState: () => ({ authentication: {} }) } as never);

const LOST = new RequestError('No answer');
const DOWN = new RequestError('Down', { status: 503, data: '' });
const REFUSED = new RequestError('Refused', { status: 403, data: '' });

/** The phone's clock is fast, which only an answer tells. */
const AHEAD = 600_000;
beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-03-10T20:00:30.400+01:00') + AHEAD });
  hearTime(new Date().toUTCString(), Date.now());
});
afterEach(() => jest.useRealTimers());

type Answer = RequestError | CheckInResult | 'hangs';

/** The ticket was used so many seconds after the first try. */
const used = (seconds: number) => ({
  status: 'WRONG_TICKET_STATUS',
  userProduct: { userProductId: 1, usedDate: `2026-03-10 20:00:${30 + seconds}` },
});

test.each<[string, (Answer[] | 'listed')[], string[]]>([
  ['only the answer was lost', [[LOST, used(0)]], ['SUCCESS']],
  ['it was lost again, and the guest waits', [[LOST, DOWN], [used(0)], [used(0)]], ['', 'SUCCESS', used(0).status]],
  ['another door was quicker than the next try', [[LOST, LOST], [used(5)]], ['', used(0).status]],
  ['a try that was given up has arrived after all', [['hangs', used(12)]], ['SUCCESS']],
  ['another door was quicker than tries that hang', [['hangs', 'hangs'], [used(26)]], ['', used(0).status]],
  ['the guest list has come since the tries', [[LOST, LOST], 'listed', [used(0)]], ['', used(0).status]],
  ['another door had used it before', [[LOST, used(-20)]], [used(0).status]],
  ['the first try was refused', [[REFUSED], [used(0)]], ['', used(0).status]],
  ['it is of another kind', [[LOST, { ...used(0), status: 'WRONG_TICKET_TYPE' }]], ['WRONG_TICKET_TYPE']],
])('a ticket lets in one guest when %s', async (name, scans, expected) => {
  const outcomes: string[] = [];
  for (const answers of scans) {
    if (typeof answers === 'string') {
      forgetOpenTries();
      continue;
    }
    const send = async () => {
      const answer = answers.shift();
      if (answer === 'hangs') jest.advanceTimersByTime(10_000);
      if (typeof answer !== 'object') throw LOST;
      if (answer instanceof Error) throw answer;
      hearTime(new Date(Date.now() - AHEAD).toUTCString(), Date.now());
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
