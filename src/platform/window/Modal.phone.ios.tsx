import { useState } from 'react';
import { create } from 'react-test-renderer';
import { layOverApp, linksOverPage } from '../../../scripts/phones/modals';
import { Modal } from './Modal';
import { closeAll, cover, noteTouch } from './modalKeeper';

const rest = (time = 200) => new Promise((resolve) => setTimeout(resolve, time));

type Name = 'form' | 'picture' | 'sheet' | 'page';
let open: (...names: Name[]) => void;

function Page() {
  const [names, setNames] = useState<Name[]>(['page']);
  open = (...wanted) => setNames(wanted);
  if (!names.includes('page')) return null;
  return (
    <>
      <Modal visible={names.includes('form')} animationType="slide">
        <Modal visible={names.includes('picture')} animationType="fade" />
      </Modal>
      <Modal visible={names.includes('sheet')} />
    </>
  );
}

beforeEach(async () => {
  create(<Page />);
  await rest();
});

/** What was opened comes, and the page takes presses once it is closed. */
async function expectSound() {
  open('page', 'sheet');
  await rest();
  expect(linksOverPage()).toEqual(['there']);
  open('page');
  await rest();
  expect(linksOverPage()).toEqual([]);
}

test.each<[string, number, () => unknown]>([
  ['a form closes under a picture', 0, () => open('page')],
  ['a form closes under a picture, and a sheet follows', 0, () => open('page', 'sheet')],
  ['the page goes with all that stands on it', 700, () => open()],
  ['the session ends', 0, () => closeAll().then(() => expect(linksOverPage()).toEqual([]))],
])('%s', async (_, time, happen) => {
  open('page', 'form', 'picture');
  await rest();
  expect(linksOverPage()).toEqual(['there', 'there']);
  await happen();
  await rest(200 + time);
  open('page');
  await rest();
  await expectSound();
});

test('a form that is closed while it comes', async () => {
  open('page', 'form');
  await rest(10);
  open('page');
  await rest();
  await expectSound();
});

test('a picker waits for what moves, and holds what closes under it', async () => {
  open('page', 'form', 'picture');
  await rest();
  open('page', 'form');
  await rest(10);
  const pickers: ReturnType<typeof layOverApp>[] = [];
  const picked = cover(() => {
    pickers.push(layOverApp());
    return pickers[0].answered;
  });
  await rest();
  expect(linksOverPage()).toEqual(['there', 'there']);
  open('page');
  await rest();
  expect(linksOverPage()).toEqual(['there', 'there']);
  pickers[0].answer('a picture');
  expect(await picked).toBe('a picture');
  await rest(900);
  await expectSound();
});

test('a share sheet that never answers', async () => {
  open('page', 'form');
  await rest();
  const sheets: ReturnType<typeof layOverApp>[] = [];
  void cover(() => {
    sheets.push(layOverApp());
    return new Promise(() => {});
  });
  // The finger that has just asked for it frees nothing.
  noteTouch();
  open('page');
  await rest(1600);
  expect(linksOverPage()).toEqual(['there', 'there']);
  sheets[0].answer('');
  await rest();
  noteTouch();
  await rest();
  await expectSound();
});
