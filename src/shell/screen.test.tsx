/*
 * Draws lazily loaded screens that fail in two ways, by code that doesn't arrive and by an error
 * while drawing, and presses the buttons shown in their place.
 */
import { act } from 'react';
import { Text } from 'react-native';
import { drawPage, find } from '#/core/testing/drawPage';
import { screen } from './screen';

test('a screen whose code did not come can be asked for again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Only the first call rejects, so the press on retry has to call load a second time to get the
  // screen.
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('connection lost'))
    .mockResolvedValue({ Club: () => <Text>Welcome to the club</Text> });
  const Club = screen<'Club'>(load, 'Club');
  await drawPage(<Club />);
  await act(async () => find('[role=button]').click());
  expect(document.body.textContent).toBe('Welcome to the club');
});

test('a screen that breaks while it is drawn can be drawn again, and left', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // While club is null, reading its name throws; filling it in before the retry lets the same
  // component draw.
  const record = { club: null as { name: string } | null };
  const load = async () => ({ Club: () => <Text>{record.club!.name}</Text> });
  const Club = screen<'Club'>(load, 'Club');
  const navigation = { canGoBack: () => true, goBack: jest.fn(), addListener: jest.fn() };
  await drawPage(<Club navigation={navigation} />);
  // Retry comes before back in the page, and back is there only because canGoBack returns true.
  const [retry, back] = document.querySelectorAll<HTMLElement>('[role=button]');
  await act(async () => back.click());
  expect(navigation.goBack).toHaveBeenCalled();
  record.club = { name: 'Chess club' };
  await act(async () => retry.click());
  expect(document.body.textContent).toBe('Chess club');
});
