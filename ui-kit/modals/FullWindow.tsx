import { Modal, type ModalProps } from 'react-native';
import { PressableOnceSeen } from '../elements/PressableOnceSeen';

/** React Native's modal, for a list or a question that opens above all pages without being one. */
export function FullWindow({ children, ...props }: ModalProps) {
  return (
    <Modal transparent statusBarTranslucent {...props}>
      <PressableOnceSeen>{children}</PressableOnceSeen>
    </Modal>
  );
}
