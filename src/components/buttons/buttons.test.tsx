/*
 * Checks that loading blocks presses in three kinds of button, and that unknown type names still
 * render.
 */
import { act } from 'react';
import { StatusText } from '#/components/status/StatusText';
import { drawPage, find } from '#/core/testing/drawPage';
import { BasicButton } from './BasicButton';
import { CustomButton } from './CustomButton';
import { ZeltoraButton } from './ZeltoraButton';

/**
 * Shared by all runs of the first test, so each one clears it; else the counts would add up.
 */
const onPress = jest.fn();
const press = () => act(async () => find('[aria-label="Spara"]').click());

describe.each(Object.entries({ BasicButton, CustomButton, ZeltoraButton }))('%s', (_, Button) => {
  test('takes no second press while the first is at work', async () => {
    onPress.mockClear();
    await drawPage(<Button text="Spara" onPress={onPress} />);
    await press();
    await drawPage(<Button text="Spara" loading onPress={onPress} />);
    await press();
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(find('[aria-label="Spara"]').getAttribute('aria-busy')).toBe('true');
  });
});

test('types that only a newer server knows look like the default', async () => {
  // Plain objects inherit toString, so a bare lookup in the tables would find a function here;
  // only a check for own keys, such as Object.hasOwn, turns it down.
  const unknown = 'toString' as never;
  await drawPage(
    <>
      <CustomButton type={unknown} iconType={unknown} text="Ansök" />
      <StatusText type={unknown} iconType={unknown} text="Väntar" />
    </>,
  );
  expect(document.body.textContent).toBe('AnsökVäntar');
});
