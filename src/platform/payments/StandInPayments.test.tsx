import { act } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { setLanguage } from '#/i18n';
import type { Payments } from './payments.types';
import { StandInPayments, useStandInPayments } from './StandInPayments';

let payments: Payments;
function Host() {
  payments = useStandInPayments();
  return null;
}

/** The till's answers to the sheet's question and to its reports; 0 is a lost one. */
const answerWith = (...statuses: number[]) => {
  const answers = statuses.map((status) => ({
    ok: status < 400,
    status,
    json: async () => ({ amount: 450, description: 'Medlemskap' }),
  }));
  globalThis.fetch = jest.fn(async () => {
    const answer = answers.shift();
    if (!answer?.status) throw new Error('Lost');
    return answer;
  }) as never;
};

const press = (text: string) =>
  act(async () =>
    [...document.querySelectorAll<HTMLElement>('[role="button"]')]
      .find((button) => button.textContent === text)
      ?.click(),
  );

beforeAll(() => setLanguage('en'));

const originalFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = originalFetch;
});

test.each([
  ['paid', 'Pay', [200, 200], undefined],
  ['paid: the answer was lost', 'Pay', [200, 0, 200], undefined],
  ['failed: the till did not take it', 'Pay', [200, 409], 'present'],
  ['failed: nothing to pay', '', [404], 'initialize'],
  ['failed: by the person', 'Let it fail', [200], 'present'],
  ['cancelled', 'Cancel', [200], undefined],
])('%s', async (expected, button, statuses, stage) => {
  answerWith(...statuses);
  await drawPage(
    <StandInPayments>
      <Host />
    </StandInPayments>,
  );
  const onError = jest.fn();
  let outcome: Promise<string>;
  await act(async () => {
    outcome = payments.payWithSheet({ provider: 'STRIPE', clientSecret: 'pi_1', onError });
  });
  if (button) await press(button);
  expect(await outcome!).toBe(expected.split(':')[0]);
  expect(onError.mock.calls.map(([, reported]) => reported)).toEqual(stage ? [stage] : []);
  expect(globalThis.fetch).toHaveBeenCalledTimes(statuses.length);
});
