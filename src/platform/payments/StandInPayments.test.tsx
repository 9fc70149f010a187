import { act, useState } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { setLanguage } from '#/i18n';
import type { Payments } from './payments.types';
import { StandInPayments, useStandInPayments } from './StandInPayments';

let payments: Payments;
function Host() {
  payments = useStandInPayments();
  return null;
}

let signOut: () => void;
function Session() {
  const [studentId, setStudentId] = useState<number | undefined>(1);
  signOut = () => setStudentId(undefined);
  return (
    <StandInPayments studentId={studentId}>
      <Host />
    </StandInPayments>
  );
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

/** What came of it, the button, the till's answers, and whether something went wrong. */
test.each([
  ['paid', 'Pay', [200, 200], false],
  ['paid: the answer was lost', 'Pay', [200, 0, 200], false],
  ['failed: the till did not take it', 'Pay', [200, 409], true],
  ['unopened: nothing to pay', '', [404], true],
  ['failed: by the person', 'Let it fail', [200], true],
  ['cancelled', 'Cancel', [200], false],
  ['cancelled: the student is signed out', '', [200], false],
])('%s', async (expected, button, statuses, isTold) => {
  answerWith(...statuses);
  await drawPage(<Session />);
  const onError = jest.fn();
  let outcome: Promise<string>;
  await act(async () => {
    outcome = payments.payWithSheet({ provider: 'STRIPE', clientSecret: 'pi_1', onError });
  });
  if (button) await press(button);
  if (expected.endsWith('signed out')) await act(async () => signOut());
  expect(await outcome!).toBe(expected.split(':')[0]);
  expect(onError).toHaveBeenCalledTimes(isTold ? 1 : 0);
  expect(globalThis.fetch).toHaveBeenCalledTimes(statuses.length);
});

test.each<[string, string, number[], boolean | 'an error']>([
  ['is saved', 'Save card', [200], true],
  ['is saved, though the answer is lost', 'Save card', [0, 200], true],
  ['can’t be saved without a connection', 'Save card', [0, 0], 'an error'],
  ['is thought better of', 'Cancel', [], false],
])('a card that %s', async (_, button, statuses, expected) => {
  answerWith(...statuses);
  await drawPage(<Session />);
  let outcome: Promise<boolean | string>;
  await act(async () => {
    outcome = payments.saveCard({ checkoutId: 'card_1' }).catch(() => 'an error');
  });
  await press(button);
  expect(await outcome!).toBe(expected);
});
