import { slowService } from '#/shell/testing/slowService';
import { ZelProductActions } from '../actions';
import { confirmChargedOrders, watchSheet } from './confirmOrder';

const RESERVED = { orderId: 7, orderStatus: 'ACCEPTED', hasPayment: true } as const;

test.each([
  ['has taken the money', true],
  ['has taken nothing', false],
])('an order is settled once its sheet, which never said so, %s', async (_, isTaken) => {
  const { store, calls } = slowService();
  store.dispatch(ZelProductActions.onProcessOrderSuccess(RESERVED));
  let close = () => {};
  const sheet = watchSheet(
    7,
    () =>
      new Promise<void>((resolve) => {
        close = resolve;
      }),
  );
  // Back from the bank, to a sheet that is still open.
  await confirmChargedOrders();
  expect(calls).toEqual([]);

  close();
  await sheet;
  const settled = confirmChargedOrders();
  await calls[0].answer(RESERVED);
  if (isTaken) {
    await calls[1].refuse(409, 'ALREADY_PAID');
    await calls[2].answer({ ...RESERVED, orderStatus: 'PAID' });
  } else await calls[1].answer({ paymentIntent: '{}' });
  await settled;
  expect(calls).toHaveLength(isTaken ? 3 : 2);
  expect(store.getState().productOrder.items[7].orderStatus).toBe(isTaken ? 'PAID' : 'ACCEPTED');
});
