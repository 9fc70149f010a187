import { useState } from 'react';
import { create } from 'react-test-renderer';
import { answerLast, layOverApp, linksOverPage, Screen } from '../../../scripts/phones/modals';
import { Modal } from './Modal';
import { closeAll, cover, noteTouch, whenUncovered } from './modalKeeper';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });

async function rest(time = 400) {
  for (let passed = 0; passed < time; passed += 10) {
    jest.advanceTimersByTime(10);
    // React draws by itself, between the phone's own moves.
    await new Promise(setImmediate);
  }
}

type Name = 'form' | 'picture' | 'sheet' | 'page' | 'left page' | 'its sheet';
let open: (...names: Name[]) => void;

function Page() {
  const [names, setNames] = useState<Name[]>(['page']);
  open = (...wanted) => setNames(wanted);
  if (!names.includes('page')) return null;
  return (
    <>
      <Screen activityState={names.includes('left page') ? 0 : 2}>
        <Modal visible={names.includes('its sheet')} />
      </Screen>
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

test.each<[string, number, () => void]>([
  ['a form closes under a picture', 400, () => open('page')],
  ['a form closes under a picture, and a sheet follows', 400, () => open('page', 'sheet')],
  ['a form closes while it comes', 20, () => open('page')],
  ['a picture is given up while it comes', 60, () => open('page', 'form')],
  ['the page goes with all that stands on it', 400, () => open()],
  ['the page goes while something comes', 20, () => open()],
])('%s', async (_, time, happen) => {
  open('page', 'form', 'picture');
  await rest(time);
  happen();
  await rest(1500);
  open('page');
  await rest();
  await expectSound();
});

test('the session ends', async () => {
  open('page', 'form', 'picture');
  await rest();
  const left = jest.fn();
  void closeAll().then(() => left(linksOverPage()));
  await rest(1000);
  expect(left).toHaveBeenCalledWith([]);
  open('page');
  await expectSound();
});

test('a sheet is asked for on a page that was left', async () => {
  open('page', 'left page', 'its sheet');
  await rest(10);
  open('page', 'left page', 'its sheet', 'sheet');
  await rest(3500);
  expect(linksOverPage()).toEqual(['there']);
  open('page', 'its sheet');
  await rest(1000);
  expect(linksOverPage()).toEqual([]);
  open('page');
  await expectSound();
});

test('a picker waits for what moves, and holds what closes under it', async () => {
  open('page', 'form', 'picture');
  await rest();
  open('page', 'form');
  await rest(10);
  const picked = cover(layOverApp);
  // An impatient finger.
  expect(await cover(layOverApp)).toBeNull();
  await rest();
  expect(await cover(layOverApp)).toBeNull();
  expect(linksOverPage()).toEqual(['there', 'there']);
  open('page');
  await rest();
  expect(linksOverPage()).toEqual(['there', 'there']);
  // A link leads elsewhere.
  whenUncovered(() => open());
  await rest();
  expect(linksOverPage()).toEqual(['there', 'there']);
  answerLast('a picture');
  expect(await picked).toBe('a picture');
  // The page that asks is about to go.
  expect(await cover(layOverApp)).toBeNull();
  await rest(1200);
  await expectSound();
});

test('a share sheet that never answers', async () => {
  open('page', 'form');
  await rest();
  void cover(async () => {
    await layOverApp();
    await new Promise(() => {});
  });
  // The finger that has just asked for it frees nothing.
  noteTouch();
  open('page');
  await rest(1600);
  expect(linksOverPage()).toEqual(['there', 'there']);
  answerLast('');
  await rest();
  noteTouch();
  await rest();
  await expectSound();
});
