import { act } from 'react';
import { Text } from 'react-native';
import { drawPage } from './testing/drawPage';
import { useTimeAgo } from './useTimeAgo';

const CREATED = '2026-12-20T11:00:00Z';

function Posted() {
  return <Text>{useTimeAgo(CREATED)}</Text>;
}

test('what is on the screen grows older, fastest while it is new', async () => {
  jest.useFakeTimers({ now: new Date(CREATED) });
  await drawPage(<Posted />);
  const shown = () => document.body.textContent;
  const texts = [shown()];
  for (const seconds of [20, 30, 10 * 60]) {
    act(() => void jest.advanceTimersByTime(seconds * 1000));
    texts.push(shown());
  }
  expect(texts).toEqual([
    'Mindre än fem sekunder sedan',
    'En halv minut sedan',
    'Mindre än en minut sedan',
    'Tio minuter sedan',
  ]);
  jest.useRealTimers();
});
