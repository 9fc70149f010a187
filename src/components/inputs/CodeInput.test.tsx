/*
 * Drives the code field through the DOM as a user would, by pasting and by tapping cells. The
 * field keeps no code itself, so `Host` holds it in state and repeats it in an `<output>`, where
 * the tests read what was handed to `setValue`.
 */
import { act, useState } from 'react';
import { drawPage, find } from '#/core/testing/drawPage';
import { CodeInput } from './CodeInput';

function Host({ initial = '' }) {
  const [code, setCode] = useState(initial);
  return (
    <>
      <CodeInput value={code} setValue={setCode} numOfCells={6} />
      <output>{code}</output>
    </>
  );
}

test('a code copied with blanks arrives whole', async () => {
  await drawPage(<Host />);
  const field = find<HTMLInputElement>('input');
  // A limit of the field's own would cut the code before its blanks are gone.
  expect(field.hasAttribute('maxlength')).toBe(false);
  await act(async () => {
    // React ignores an input event if the value was set through the element's own tracked setter.
    // The prototype's setter goes round that tracking, so the change handler runs.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, ' ZEL 456 ');
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  expect(find('output').textContent).toBe('ZEL456');
});

test('a tap on a written character corrects from there, and a tap on an empty cell is the field’s own', async () => {
  await drawPage(<Host initial="ABC" />);
  const cells = [...document.querySelectorAll<HTMLElement>('[aria-hidden]')];
  expect(cells.filter((cell) => getComputedStyle(cell).pointerEvents === 'none')).toEqual(cells.slice(3));
  // The second cell has index 1, so 'ABC' is cut to its first character.
  await act(async () => cells[1].click());
  expect(find('output').textContent).toBe('A');
  expect(document.activeElement).toBe(find('input'));
});
