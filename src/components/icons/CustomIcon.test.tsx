import type { ReactNode } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { CustomIcon } from './CustomIcon';

async function draw(icon: ReactNode) {
  await drawPage(icon);
  return document.body.firstElementChild?.innerHTML ?? '';
}

test.each(['', 'ZelBoards', 'zelDeals', 'zelEvents-round', 'constructor'])(
  'draws nothing for the name "%s"',
  async (name) => {
    expect(await draw(<CustomIcon name={name} />)).toBe('');
  },
);

test('keeps the fixed colours of the Google mark', async () => {
  expect(await draw(<CustomIcon name="googleLogo" color="purple" />)).not.toContain('purple');
});

test("a margin in the caller's style replaces the one around the boards icon", async () => {
  const boards = await draw(<CustomIcon name="zelBoards" size={25} style={{ margin: 4 }} />);
  expect(boards).toContain('width="23"');
  expect(boards).toContain('margin: 4px 4px 4px 4px');
});

test('a badge shows its glyph as a hole in a disc of the given colour', async () => {
  const badge = await draw(<CustomIcon name="zelRatings-round" size={18} color="teal" />);
  expect(badge).toContain('fill="teal"');
  expect(badge).toContain('evenodd');
});
