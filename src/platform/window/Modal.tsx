import { type ModalProps, Modal as SystemModal } from 'react-native';

/** Covers the whole window, Android's own bars included, and shows the screen behind it where it draws nothing. */
export const Modal = (props: ModalProps) => (
  <SystemModal transparent statusBarTranslucent navigationBarTranslucent {...props} />
);
