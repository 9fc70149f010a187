import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window that the app fills, as it is at start. */
export const windowSize = { width, height };
