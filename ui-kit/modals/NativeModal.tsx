import { useEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: Everything else that lies above all pages uses this component.
import { Keyboard, Modal, type ModalProps } from 'react-native';
import { useCloseOnBack } from './useCloseOnBack';
import { useCloseWhenCovered } from './useCloseWhenCovered';

interface NativeModalProps extends Omit<ModalProps, 'visible' | 'onShow' | 'onRequestClose'> {
  onRequestClose: () => void;
  closesOnBack?: boolean;
}

/**
 * React Native's `Modal`, which covers all pages. Use it for content that isn't a page, such as the options of a field.
 * The modal is open as long as it is rendered. `onRequestClose` is also called if the app opens another page, because
 * the modal would hide that page.
 */
export function NativeModal({ onRequestClose, closesOnBack = true, children, ...rest }: NativeModalProps) {
  const [isShown, setIsShown] = useState(false);
  const closeOnBack = closesOnBack ? onRequestClose : undefined;
  useCloseOnBack(closeOnBack);
  // Wait until the modal has appeared. An iPhone ignores an earlier close, and then an empty modal would block all
  // touches.
  useCloseWhenCovered(onRequestClose, isShown);
  // Close the keyboard. Otherwise, it would cover the modal, and the first press would only close the keyboard.
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <Modal
      transparent
      statusBarTranslucent
      {...rest}
      onShow={() => setIsShown(true)}
      onRequestClose={() => closeOnBack?.()}
    >
      {children}
    </Modal>
  );
}
