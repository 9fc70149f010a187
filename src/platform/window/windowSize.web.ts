import { Dimensions } from 'react-native';

// The page shows the app at phone width in the middle of a wider window (see public/index.html).
const PHONE_WIDTH = 430;

const { width, height } = Dimensions.get('window');

export const windowSize = { width: Math.min(width, PHONE_WIDTH), height };
