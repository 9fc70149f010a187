import { BackHandler } from 'react-native';
import type { BackKey } from './backKey.types';

export const onBack: BackKey['onBack'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const leaveApp: BackKey['leaveApp'] = () => BackHandler.exitApp();
