import { BackHandler } from 'react-native';
import type { BackKey } from './backKey.types';
import { forgetTap } from './secondTap';

export const onBack: BackKey['onBack'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    forgetTap();
    return listener();
  });
  return () => subscription.remove();
};

export const leaveApp: BackKey['leaveApp'] = () => BackHandler.exitApp();
