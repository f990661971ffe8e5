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
 * The system's modal, which lies above all pages. It serves what isn't a page of its own, such as the choices of a field.
 * It is open for as long as it is rendered, and asks to be closed when another page covers the one that holds it.
 */
export function NativeModal({ onRequestClose, closesOnBack = true, children, ...rest }: NativeModalProps) {
  const [isShown, setIsShown] = useState(false);
  const closeOnBack = closesOnBack ? onRequestClose : undefined;
  useCloseOnBack(closeOnBack);
  // An iPhone ignores that a modal closes while it still fades in. It would stay, empty, and take every touch.
  useCloseWhenCovered(onRequestClose, isShown);
  // A page does so by itself when another one covers it. A keyboard that stayed would cover the choices, and take a press.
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
