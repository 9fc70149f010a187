import { act, createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { apiClient } from '#/core/requests/apiClient';
import { drawPage, find } from '#/core/testing/drawPage';
import { SelectProgramSlideUp } from './SelectProgramSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

const insets = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

test('a failed search is not told as one without results, and can be tried again', async () => {
  const get = jest.spyOn(apiClient, 'get').mockRejectedValueOnce(new Error('No answer'));
  const slideUpRef = createRef<SlideUpHandle>();
  await drawPage(
    <SafeAreaProvider initialMetrics={insets}>
      <SelectProgramSlideUp slideUpRef={slideUpRef} />
    </SafeAreaProvider>,
  );
  await act(async () => slideUpRef.current?.show());
  const field = find<HTMLInputElement>('input');
  await act(async () => {
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, 'Fysik');
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  expect(document.body.textContent).not.toContain('Inga sökresultat');

  get.mockResolvedValueOnce({ status: 200, data: { content: [{ id: 7, titleSv: 'Teknisk fysik' }] } } as never);
  await act(async () => find('[aria-label="Försök igen"]').click());
  expect(document.body.textContent).toContain('Teknisk fysik');
  expect(document.querySelector('[aria-label="Försök igen"]')).toBeNull();
});
