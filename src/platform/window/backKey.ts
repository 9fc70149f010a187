import { BackHandler } from 'react-native';
import type { BackKey } from './backKey.types';
import { noteKey } from './secondTap';

export const onBack: BackKey['onBack'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    noteKey();
    return listener();
  });
  return () => subscription.remove();
};

export const leaveApp: BackKey['leaveApp'] = () => BackHandler.exitApp();
