const EMPTY = { caption: '', tags: [] as number[], pictures: [] as { uri: string }[] };

/** The app's own modules, as they stand after a start with this student. */
async function start(studentId?: number): Promise<typeof import('./drafts')> {
  jest.resetModules();
  require('./store').setAppStore({ getState: () => ({ authentication: { instance: { studentId } } }) });
  const drafts = require('./drafts');
  await drafts.restoreTexts();
  return drafts;
}

async function leave() {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  await new Promise((resolve) => setTimeout(resolve));
}

test('the text of a post is there when the app was ended behind the camera, until its student signs out', async () => {
  const { keepDraft } = await start(1);
  keepDraft('1 post', { caption: 'Hej', tags: [4], pictures: [{ uri: 'file:///a.jpg' }] });
  keepDraft('1 comment', { text: ' ', answered: null });
  await leave();

  const { draftOf } = await start(1);
  expect(draftOf('1 post', EMPTY)).toEqual({ ...EMPTY, caption: 'Hej' });
  expect(JSON.parse(localStorage.getItem('secure.drafts') ?? '')).toHaveLength(1);

  await start(undefined);
  await leave();
  expect((await start(1)).draftOf('1 post', EMPTY)).toEqual(EMPTY);
});
