import type { ReactElement } from 'react';

/** A browser takes the focus away by itself, and an extra target would only stand in a keyboard's way. */
export const DismissKeyboardWrapper = ({ children }: { children: ReactElement }) => children;
