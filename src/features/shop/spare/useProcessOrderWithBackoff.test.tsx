import { act } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { lookUpOrder } from '../orders/lookUpOrder';
import { useProcessOrderWithBackoff } from './useProcessOrderWithBackoff';

jest.mock('../orders/lookUpOrder', () => ({ lookUpOrder: jest.fn() }));

test.each([
  [['VALIDATED', 'ACCEPTED'], 'success'],
  [['VALIDATED', 'DECLINED'], 'failure: Full'],
  [['VALIDATED', 'VALIDATED', 'VALIDATED'], 'timeout'],
  [['PAID', 'PAID', 'PAID'], 'failure: '],
])('%s: %s', async (statuses, outcome) => {
  jest.useFakeTimers();
  const look = jest.mocked(lookUpOrder).mockReset();
  for (const orderStatus of statuses) {
    const texts = { orderStatusTextSv: 'Full', orderStatusTextEn: 'Full' };
    look.mockResolvedValueOnce({ orderId: 7, orderStatus, ...texts } as never);
  }
  const outcomes: string[] = [];
  let start = (_orderId: number) => {};
  function Checkout() {
    start = useProcessOrderWithBackoff({
      numOfAttempts: 3,
      onSuccess: () => outcomes.push('success'),
      onFailure: ({ message }) => outcomes.push(`failure: ${message}`),
      onTimeout: () => outcomes.push('timeout'),
    }).onProcessOrder;
    return null;
  }
  await drawPage(<Checkout />);
  await act(async () => {
    start(7);
    await jest.advanceTimersByTimeAsync(10_000);
  });
  expect(outcomes).toEqual([expect.stringContaining(outcome)]);
  expect(look).toHaveBeenCalledTimes(statuses.length);
  jest.useRealTimers();
});
