/*
 * Checks the two language tables against each other, then the functions that choose a language and
 * look texts up. The tests share the language and the storage of the module, so each sets or mocks
 * what it needs first.
 */
import { storage } from '#/platform/storage/storage';
import en from './en';
import { getLanguage, initLanguage, setLanguage, t } from './index';
import sv from './sv';

/**
 * Turns nested tables into pairs of path and text: `{ a: { b: 'x' } }` becomes `['a.b', 'x']`.
 */
function flatten(table: object, path = ''): [string, string][] {
  return Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value] as [string, string]] : flatten(value, `${path}${key}.`),
  );
}

/**
 * Sorted, because a translation may put its placeholders and tags in another order. A text without
 * any gives an empty list.
 */
const marks = (text: string) => (text.match(/\{\{\w+\}\}|<\/?\d>/g) ?? []).sort();

test('both languages hold the same keys, placeholders and tags', () => {
  const swedish = new Map(flatten(sv));
  const english = flatten(en);
  expect([...swedish.keys()].sort()).toEqual(english.map(([key]) => key).sort());
  // The lists are compared as strings, since two arrays are never equal by `!==`.
  const different = english.filter(([key, text]) => `${marks(text)}` !== `${marks(swedish.get(key) ?? '')}`);
  expect(different).toEqual([]);
});

// In both languages 0 takes the plural form, and only 1 the singular.
test.each([
  ['en', 0, '0 subscriptions per student'],
  ['en', 1, '1 subscription per student'],
  ['sv', 0, '0 prenumerationer per student'],
  ['sv', 1, '1 prenumeration per student'],
])('%s, %i', async (language, count, text) => {
  await setLanguage(language);
  expect(t('zelProduct.xSubscriptionsPerStudent', { count })).toBe(text);
});

// The first start meets the failed read and the second reads normally. Swedish comes back only if
// the failed start left the stored choice alone.
test('a choice outlives a start at which it could not be read', async () => {
  await setLanguage('sv');
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('storage is busy'));
  await initLanguage();
  await initLanguage();
  expect(getLanguage()).toBe('sv');
});

test('a phone in a language that the app does not speak has all of it in Swedish', async () => {
  jest.spyOn(storage, 'getItem').mockResolvedValueOnce('de');
  await initLanguage();
  expect(getLanguage()).toBe('sv');
});

// A fallback is used only where the key is missing, so 'many' is ignored. A `count` passed as
// undefined and one left out give the same text, but only the one left out is warned about.
test('what is missing shows no key and no placeholder', async () => {
  await setLanguage('en');
  expect(t.dynamic('general.tagList.999')).toBe('');
  expect(t.dynamic('general.tagList.999', 'Chess')).toBe('Chess');
  expect(t.dynamic('zelProduct.xSubscriptionsPerStudent', { count: 2 }, 'many')).toBe('2 subscriptions per student');
  const warning = jest.spyOn(console, 'warn').mockImplementation();
  expect(t('feed.likeCount', { count: undefined })).toBe(' like');
  expect(warning).not.toHaveBeenCalled();
  expect(t('feed.likeCount')).toBe(' like');
  expect(warning).toHaveBeenCalledWith(expect.stringContaining('count'));
});
