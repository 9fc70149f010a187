import { endOfEdit, insertMention, mentionWord, shownText, storeEdit } from './mentions';

const ASA = '@[Åsa Öberg](user:5)';
const BOLAGET = '@[Bolaget](company:7)';

/** The cursor stands at the "|". */
const at = (marked: string) => [marked.replace('|', ''), marked.indexOf('|')] as const;

test.each([
  ['@an|', 'an'],
  ['hej\n@Mårten|', 'Mårten'],
  ['@Å|sa', 'Åsa'],
  ['(@an|', 'an'],
  ['e@mail|', null],
  ['café@ö|', null],
  [`hej ${ASA} |`, null],
  ['@[Kalle @Anka](user:1) hej|', null],
  [`@bo| och ${ASA}`, 'bo'],
  ['@student.example skriver till @bo|', 'bo'],
  ['@student.example skriver|', null],
  ['|@an', null],
])('%j asks for %j', (marked, word) => {
  expect(mentionWord(...at(marked))).toBe(word);
});

test.each([
  ['hej @Ås|', `hej ${ASA} `],
  ['hej\n@Ås|', `hej\n${ASA} `],
  ['(@Ås|)', `( ${ASA} )`],
  ['@Ås| och @bo', `${ASA} och @bo`],
  ['@bo och @Ås|', `@bo och ${ASA} `],
  [`${ASA} @ås|`, `${ASA} ${ASA} `],
])('a choice for %j gives %j', (marked, result) => {
  expect(insertMention(...at(marked), { id: 5, name: 'Åsa Öberg', type: 'user' })).toBe(result);
});

test.each([
  ['hej @a', 'hej @an|'],
  ['hej @bo, ses', 'hej @bob|, ses'],
  ['hej @bob, ses', 'hej @bo|, ses'],
  ['', 'hej @an|'],
])('after %j became %j the cursor stands at the edit', (before, marked) => {
  const [after, cursor] = at(marked);
  expect(endOfEdit(before, after)).toBe(cursor);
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
