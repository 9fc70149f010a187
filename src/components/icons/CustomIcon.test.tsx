import { render } from '@testing-library/react-native';
import { CustomIcon } from './CustomIcon';

const draw = (icon: React.ReactElement) => render(icon).toJSON();

test.each(['', 'ZelBoards', 'zelDeals', 'zelEvents-round', 'constructor'])(
  'draws nothing for the name "%s"',
  (name) => {
    expect(draw(<CustomIcon name={name} />)).toBeNull();
  },
);

test('keeps the fixed colours of the Google mark', () => {
  expect(JSON.stringify(draw(<CustomIcon name="googleLogo" color="purple" />))).not.toContain('purple');
});

test("a margin in the caller's style replaces the one around the boards icon", () => {
  const boards = JSON.stringify(draw(<CustomIcon name="zelBoards" size={25} style={{ margin: 4 }} />));
  expect(boards).toContain('"width":23');
  expect(boards).toContain('"marginLeft":"4px"');
});

test('a badge shows its glyph as a hole in a disc of the given colour', () => {
  const badge = JSON.stringify(draw(<CustomIcon name="zelRatings-round" size={18} color="teal" />));
  expect(badge).toContain('"fill":"teal"');
  expect(badge).toContain('evenodd');
});
