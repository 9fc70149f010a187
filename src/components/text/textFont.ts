import { Platform } from 'react-native';
import { manufacturer } from '#/platform/device';

/** Some makers' own default faces are wider than the system measures, and cut texts off. */
const SAFE_FACES: Record<string, string> = { OnePlus: 'Slate', Oppo: 'Roboto', LG: 'Roboto' };

export const textFont = Platform.OS === 'android' && manufacturer ? SAFE_FACES[manufacturer] : undefined;
