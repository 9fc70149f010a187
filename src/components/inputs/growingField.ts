import type { TextInputProps } from 'react-native';

/** Phones make a field of several lines as high as its content by themselves. */
export const growingField: TextInputProps = {};
