import { createContext } from 'react';
import type { View } from 'react-native';

/** Brings an input into sight. A form longer than the screen provides it. */
export const RevealField = createContext<(input: View) => void>(() => undefined);
