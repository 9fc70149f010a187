/*
 * Checks how findLinks cuts texts and how ownPage reads the app's own addresses.
 */
import { findLinks, ownPage } from './findLinks';

/**
 * Drops the plain runs and writes each link as its kind and text.
 */
const links = (text: string, withPhones = false) =>
  findLinks(text, withPhones)
    .filter(({ kind }) => kind)
    .map(({ text: found, kind }) => `${kind} ${found}`);

// A mention counts only at the start or after whitespace, though an opening parenthesis may come
// along with it.
test.each([
  ['skriv till åsa.b@uni.se nu', ['email åsa.b@uni.se']],
  ['se www.klubben.se/fest?x=1.', ['web www.klubben.se/fest?x=1.']],
  ['https://sv.wiki.se/Umeå_län, www.malmö.se', ['web https://sv.wiki.se/Umeå_län', 'web www.malmö.se']],
  [
    'hej @[Åsa Öberg](user:12) och @[Bolaget AB](company:3)',
    ['mention @[Åsa Öberg](user:12)', 'mention @[Bolaget AB](company:3)'],
  ],
  ['kom: http://localhost:8080/zelEvent/4!', ['web http://localhost:8080/zelEvent/4']],
  ['(@[Åsa](user:1))', ['mention (@[Åsa](user:1)']],
  ['hej@[Åsa](user:12)', []],
  ['ring 070-123 45 67', []],
])('%s', (text, found) => {
  expect(links(text)).toEqual(found);
});

// "12345" stays plain because the pattern needs at least six digits.
test('phone numbers only when asked for', () => {
  expect(links('ring 070-123 45 67 eller 12345', true)).toEqual(['phone 070-123 45 67']);
});

// Letter case and a missing scheme don't matter, and what follows the id is ignored.
test.each([
  ['https://zeltora.example/ZelEvent/42?x', { screen: 'SingleZelEvent', id: '42' }],
  ['zeltora.example/zelclub/7', { screen: 'ZelClub', id: '7' }],
  ['https://zeltora.example/om', null],
])('%s', (link, page) => {
  expect(ownPage(link, 'https://zeltora.example')).toEqual(page);
});
