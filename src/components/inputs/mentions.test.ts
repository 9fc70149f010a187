import { insertMention, mentionWord, shownText, storeEdit } from './mentions';

const ASA = '@[Åsa Öberg](user:5)';
const BOLAGET = '@[Bolaget](company:7)';

test.each([
  ['@an', 'an'],
  ['hej\n@Mårten', 'Mårten'],
  ['@Åsa', 'Åsa'],
  ['(@an', 'an'],
  ['e@mail', null],
  ['café@ö', null],
  [`hej ${ASA} `, null],
  ['@[Kalle @Anka](user:1) hej', null],
  [`@bo och ${ASA}`, 'bo'],
])('%j asks for %j', (text, word) => {
  expect(mentionWord(text)).toBe(word);
});

test.each([
  ['hej @Ås', `hej ${ASA} `],
  ['hej\n@Ås', `hej\n${ASA} `],
  ['(@Ås)', `( ${ASA} )`],
  ['@Ås och @bo', `${ASA} och @bo`],
  [`${ASA} @ås`, `${ASA} ${ASA} `],
])('a choice for %j gives %j', (text, result) => {
  expect(insertMention(text, { id: 5, name: 'Åsa Öberg', type: 'user' })).toBe(result);
});

const text = `Hej ${ASA}, se ${BOLAGET}!`;

test.each([
  ['typing behind a mention', 'Hej @Åsa Öbergs, se @Bolaget!', `Hej ${ASA}s, se ${BOLAGET}!`],
  ['typing between', 'Hej @Åsa Öberg, läs och se @Bolaget!', `Hej ${ASA}, läs och se ${BOLAGET}!`],
  ['an @ before a mention', 'Hej @@Åsa Öberg, se @Bolaget!', `Hej @${ASA}, se ${BOLAGET}!`],
  ['cutting into a mention', 'Hej @Åsa Öber, se @Bolaget!', `Hej @Åsa Öber, se ${BOLAGET}!`],
  ['deleting a mention', 'Hej , se @Bolaget!', `Hej , se ${BOLAGET}!`],
  ['replacing across both', 'Hej @Åsa och laget!', 'Hej @Åsa och laget!'],
  ['emptying', '', ''],
])('%s', (_, edited, stored) => {
  expect(storeEdit(text, edited)).toBe(stored);
  expect(shownText(stored)).toBe(edited);
});

test('typing the same letter again beside two equal mentions keeps both', () => {
  expect(storeEdit(`${ASA}${ASA}`, '@Åsa Öberg@Åsa Öbergg')).toBe(`${ASA}${ASA}g`);
  expect(storeEdit(`${ASA} ${ASA}`, '@Åsa Öberg')).toBe(ASA);
});
