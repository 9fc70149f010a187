import type { TextInputProps } from 'react-native';

// Properties of the browser's own, which the toolkit's types don't know.
const grow: object = { rows: 1, style: { fieldSizing: 'content' } };

/** Makes a field of several lines start with one and grow with its content. */
export const growingField: TextInputProps = grow;
