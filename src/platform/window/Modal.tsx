import { type ModalProps, Modal as SystemModal } from 'react-native';
import { ModalContent } from './ModalContent';

/** Covers the whole window, Android's own bars included, and shows the screen behind it where it draws nothing. */
export const Modal = ({ children, ...props }: ModalProps) => (
  <SystemModal transparent statusBarTranslucent navigationBarTranslucent {...props}>
    <ModalContent {...props}>{children}</ModalContent>
  </SystemModal>
);
