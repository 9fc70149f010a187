import { act } from 'react';
import { apiClient } from '#/core/requests/apiClient';
import { drawPage } from '#/core/testing/drawPage';
import { useProcessOrderWithBackoff } from './useProcessOrderWithBackoff';

test.each([
  [['VALIDATED', 'ACCEPTED'], 'success'],
  [['VALIDATED', 'DECLINED'], 'failure: Full'],
  [['VALIDATED', 'VALIDATED', 'VALIDATED'], 'timeout'],
  [['PAID', 'PAID', 'PAID'], 'failure: '],
])('%s: %s', async (statuses, outcome) => {
  jest.useFakeTimers();
  const get = jest.spyOn(apiClient, 'get');
  for (const orderStatus of statuses) {
    const data = { orderStatus, orderStatusTextSv: 'Full', orderStatusTextEn: 'Full' };
    get.mockResolvedValueOnce({ status: 200, data } as never);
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
  expect(get).toHaveBeenCalledTimes(statuses.length);
  get.mockRestore();
  jest.useRealTimers();
});
