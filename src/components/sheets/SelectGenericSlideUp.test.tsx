import { act, createRef, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { drawPage, find } from '#/core/testing/drawPage';
import { SelectGenericSlideUp } from './SelectGenericSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';
import type { SelectionId } from './selection';

const options = ['Spex', 'Idrott', 'Mat'].map((label, id) => ({ id, label }));
const insets = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

const slideUpRef = createRef<SlideUpHandle>();
const submitted = jest.fn();

function Host() {
  const [selected, setSelected] = useState<SelectionId[]>([0]);
  return (
    <SafeAreaProvider initialMetrics={insets}>
      <button type="button" onClick={() => setSelected([2])}>
        other value
      </button>
      <SelectGenericSlideUp
        slideUpRef={slideUpRef}
        data={options}
        selected={selected}
        onSelect={(ids) => {
          submitted(ids);
          setSelected(ids);
        }}
        multiSelect
        maxNumToSelect={2}
      />
    </SafeAreaProvider>
  );
}

const settle = async (change: () => void) => {
  await act(async () => change());
  await act(async () => jest.advanceTimersByTime(1000));
};
const press = (label: string) => settle(() => find(`[aria-label="${label}"]`).click());
const ticked = () =>
  [...document.querySelectorAll('[aria-checked="true"]')].map((row) => row.getAttribute('aria-label'));

beforeEach(async () => {
  jest.useFakeTimers();
  submitted.mockClear();
  await drawPage(<Host />);
});

test('a cancelled choice is forgotten, and the sheet shows the current value at each opening', async () => {
  await settle(() => slideUpRef.current?.show());
  await press('Idrott');
  expect(ticked()).toEqual(['Spex', 'Idrott']);
  await settle(() => slideUpRef.current?.hide());
  expect(ticked()).toEqual([]);

  await settle(() => find('button').click());
  await settle(() => slideUpRef.current?.setModalVisible());
  expect(ticked()).toEqual(['Mat']);
  expect(submitted).not.toHaveBeenCalled();
});

test('what is chosen elsewhere meanwhile comes to what was touched here', async () => {
  await settle(() => slideUpRef.current?.show());
  await press('Idrott');
  await settle(() => find('button').click());
  expect(ticked()).toEqual(['Idrott', 'Mat']);
});

test('a choice past the limit is refused with a word until another one is taken back', async () => {
  await settle(() => slideUpRef.current?.show());
  await press('Mat');
  await press('Idrott');
  expect(ticked()).toEqual(['Spex', 'Mat']);
  expect(document.body.textContent).toContain('Du kan endast välja 2 st');
  await press('Spex');
  expect(document.body.textContent).not.toContain('Du kan endast');
});
