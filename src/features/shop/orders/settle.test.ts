import { setAppStore } from '#/core/store';
import { slowService } from '#/shell/testing/slowService';
import type { OrderStatus } from '../types';
import { giveUp } from './settle';

const order = (orderStatus: OrderStatus, expireDate = '2020-01-01 12:00:00') => ({
  orderId: 7,
  orderStatus,
  expireDate,
  hasPayment: true,
});
const LOST = 0;
const PREPARED = { paymentIntent: '{}' };

/** Whether time has run out, what the service answers to one question after the other, and what comes of it. */
test.each<[string, boolean, (object | string | 0)[], string | undefined]>([
  ['is given up', false, [order('ACCEPTED'), PREPARED, {}], 'gone'],
  ['was given up before', false, [order('OPEN')], 'gone'],
  ['was paid, though no sheet has said so', false, [order('ACCEPTED'), 'ALREADY_PAID'], 'paid'],
  ['is paid at this very moment', false, [order('ACCEPTED'), PREPARED, 'PAID', order('PAID')], 'paid'],
  ['has run out', true, [order('ACCEPTED'), PREPARED, {}], 'gone'],
  ['was made anew elsewhere', true, [order('ACCEPTED', '2099-01-01 12:00:00'), PREPARED], 'reserved'],
  ['is being made anew elsewhere', true, [order('VALIDATED')], 'reserved'],
  ['is not known to be unpaid', false, [order('ACCEPTED'), LOST], undefined],
])('a reservation that %s', async (_, hasRunOut, answers, expected) => {
  const { store, calls } = slowService();
  setAppStore(store);
  const outcome = giveUp(7, hasRunOut);
  for (const [index, answer] of answers.entries()) {
    if (answer === LOST) await calls[index].refuse();
    else if (typeof answer === 'string') await calls[index].refuse(409, answer);
    else await calls[index].answer(answer);
  }
  expect(await outcome).toBe(expected);
  expect(calls).toHaveLength(answers.length);
});
