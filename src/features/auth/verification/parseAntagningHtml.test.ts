/*
 * Builds small pages in the shape of the portal's markup and checks what the parser makes of them.
 * The helpers nest: rows go into a table, a table into an institution's block, and blocks into a
 * page. The cases cover a full reading, blocks that are left out without harm to their neighbours,
 * parts before any course, and input with nothing to read.
 */
import { parseAntagningHtml } from './parseAntagningHtml';

/**
 * `scope="row"` marks a course. The spaces and line breaks around code and credits have to be
 * trimmed away, and the grade must not turn up in the result.
 */
const course = (name: string, code: string, credits = '7,5', date = '2024-01-14') => `
  <tr>
    <td scope="row">${name}</td>
    <td> ${code} </td>
    <td>
      ${credits} </td>
    <td>VG</td>
    <td>${date}</td>
  </tr>`;
/**
 * No `scope`, so the row counts as a part. It has no date cell either, and its empty code is read
 * as an empty string.
 */
const part = (name: string) => `<tr><td>${name}</td><td></td><td>3</td></tr>`;
const table = (rows: string) => `
  <table class="table table-desktop"><thead><tr><th>Kurs</th></tr></thead><tbody>${rows}</tbody></table>`;
const block = (institution: string, content: string) =>
  `<div class="panel credential-wrapper"><h2>\n\t${institution}</h2>${content}</div>`;
/**
 * The page's own heading stands outside the blocks, so it must not be taken for an institution.
 */
const page = (...blocks: string[]) => `<html><body><h2>Mina meriter</h2>${blocks.join('')}</body></html>`;

it('reads courses with their parts, institution by institution', () => {
  const html = page(
    block(
      'Handelsh&ouml;gskolan',
      table(
        course('Marketing &amp; Sales ', 'MS101') +
          part('Exam') +
          part('Essay') +
          course('Law', 'L&amp;1', '15') +
          part('Case'),
      ),
    ),
    block('Lunds universitet', table(course('Statistik', 'ST2', 'Tillgodo', 'Hösten 1'))),
  );

  // Names are decoded but keep their trailing space, while codes are trimmed but stay encoded, as
  // in `L&amp;1`. `Tillgodo` doesn't start like a number and `Hösten 1` is no date, so both become
  // null.
  expect(parseAntagningHtml(html)).toEqual([
    {
      institution: 'Handelshögskolan',
      courses: [
        {
          courseName: 'Marketing & Sales ',
          courseCode: 'MS101',
          credits: '7,5',
          date: '2024-01-14',
          courseParts: [
            { courseName: 'Exam', courseCode: '', credits: '3' },
            { courseName: 'Essay', courseCode: '', credits: '3' },
          ],
        },
        {
          courseName: 'Law',
          courseCode: 'L&amp;1',
          credits: '15',
          date: '2024-01-14',
          courseParts: [{ courseName: 'Case', courseCode: '', credits: '3' }],
        },
      ],
    },
    {
      institution: 'Lunds universitet',
      courses: [{ courseName: 'Statistik', courseCode: 'ST2', credits: null, date: null, courseParts: [] }],
    },
  ]);
});

it.each([
  ['no table', '<p>Inga kurser</p>'],
  ['a table without body', '<table class="table-desktop"></table>'],
  ['a row without cells', table('<tr></tr>')],
])('leaves out only the block with %s', (_, content) => {
  // The first two cases throw where an element is looked up, the third where the name is read from
  // a missing cell. Each is caught for its own block, so `Good` survives.
  const html = page(block('Odd', content), block('Good', table(course('Law', 'L1'))));
  expect(parseAntagningHtml(html).map(({ institution }) => institution)).toEqual(['Good']);
});

it('keeps parts that stand before the first course', () => {
  // The part lands in the course that the parser starts out with, which then stays nameless.
  // Physics is not in the first row, so it becomes a course of its own.
  const [{ courses }] = parseAntagningHtml(page(block('KTH', table(part('Lab') + course('Physics', 'P1')))));
  expect(courses).toMatchObject([{ courseParts: [{ courseName: 'Lab' }] }, { courseName: 'Physics', courseParts: [] }]);
});

it.each([undefined, '', page(), '<<<'])('finds nothing in %p', (html) => {
  expect(parseAntagningHtml(html)).toEqual([]);
});
