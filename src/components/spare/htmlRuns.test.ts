/*
 * Runs one HTML sample through htmlRuns and checks the joined text, the bold and italic runs and
 * the link. The script, the comment and the line breaks between blocks must leave no trace.
 */
import { htmlRuns } from './htmlRuns';

test('formatted text keeps its lines, lists, emphasis and links', () => {
  const html = `<h2>Om kursen</h2>
    <p>Läs <b>hela <i>boken</i></b> &amp; <a href="https://example.com">mer</a><br/>här</p>
    <ul><li>Tenta</li><li>Projekt</li></ul><script>alert(1)</script><!-- slut -->`;
  const runs = htmlRuns(html);
  expect(runs.map(({ text }) => text).join('')).toBe('Om kursen\nLäs hela boken & mer\nhär\n• Tenta\n• Projekt');
  // "hela " and "boken" stay apart because only the second is italic too.
  expect(runs.filter(({ bold }) => bold).map(({ text }) => text)).toEqual(['Om kursen', 'hela ', 'boken']);
  expect(runs.find(({ fontStyle }) => fontStyle)?.text).toBe('boken');
  expect(runs.filter(({ href }) => href)).toEqual([{ text: 'mer', href: 'https://example.com' }]);
  expect(htmlRuns('')).toEqual([]);
});
