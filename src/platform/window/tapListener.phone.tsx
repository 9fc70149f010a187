import { Pressable, View } from 'react-native';
import { drawForTouches } from '../../../scripts/phones/touches';
import { Modal } from './Modal';
import { holdSecondTap } from './secondTap';
import { takeSecondTap } from './tapListener';

test('the app hears of the taps in its modals, and takes the second one at a place where something has come', async () => {
  const press = jest.fn();
  const tap = await drawForTouches(
    <View onStartShouldSetResponderCapture={takeSecondTap}>
      <Pressable testID="page" onPress={() => press('page')} />
      <Modal>
        <Pressable testID="modal" onPress={() => press('modal')} />
      </Modal>
    </View>,
  );
  const pressed = async () => {
    await new Promise((resolve) => setTimeout(resolve, 200));
    return press.mock.calls.flat();
  };
  tap('page', 100, 100);
  tap('page', 100, 100);
  expect(await pressed()).toEqual(['page', 'page']);
  holdSecondTap();
  tap('modal', 110, 100);
  expect(await pressed()).toEqual(['page', 'page']);
  tap('modal', 300, 100);
  expect(await pressed()).toEqual(['page', 'page', 'modal']);
});
