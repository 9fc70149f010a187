import { act } from 'react';
import { Text } from 'react-native';
import { drawPage, find } from '#/core/testing/drawPage';
import { screen } from './screen';

test('a screen whose code did not come can be asked for again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('connection lost'))
    .mockResolvedValue({ Club: () => <Text>Welcome to the club</Text> });
  const Club = screen<'Club'>(load, 'Club');
  await drawPage(<Club />);
  await act(async () => find('[role=button]').click());
  expect(document.body.textContent).toBe('Welcome to the club');
});
