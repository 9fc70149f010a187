import { act } from 'react';
import { Text } from 'react-native';
import { drawPage } from './testing/drawPage';
import { useTimeAgo } from './useTimeAgo';

const CREATED = '2026-12-20T11:00:00Z';

function Posted() {
  const timeAgo = useTimeAgo({ short: true });
  return <Text>{timeAgo(CREATED)}</Text>;
}

test('what is on the screen grows older', async () => {
  jest.useFakeTimers({ now: new Date(CREATED) });
  await drawPage(<Posted />);
  expect(document.body.textContent).toMatch(/^Just n/);
  act(() => void jest.advanceTimersByTime(10 * 60_000));
  expect(document.body.textContent).toMatch(/^10 minut/);
  jest.useRealTimers();
});
