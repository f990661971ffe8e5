import { useEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: Everything else that lies above all pages uses this component.
import { Keyboard, Modal, type ModalProps } from 'react-native';
import { LARGEST_SCALE_IN_SHEETS, LargestTextScale } from '../elements/Text';
import { useCloseOnBack } from './useCloseOnBack';
import { useCloseWhenCovered } from './useCloseWhenCovered';

interface NativeModalProps extends Omit<ModalProps, 'visible' | 'onShow' | 'onRequestClose'> {
  /** Called, for example, on "back". To close the modal, stop rendering it. */
  onRequestClose: () => void;
  closesOnBack?: boolean;
}

/** React Native's `Modal` for content without a route. Also calls `onRequestClose` when another page opens. */
export function NativeModal({ onRequestClose, closesOnBack = true, children, ...rest }: NativeModalProps) {
  // If the modal closes before it is visible, an iPhone keeps an empty one, which blocks all touches.
  const [isShown, setIsShown] = useState(false);
  const closeOnBack = closesOnBack ? onRequestClose : undefined;
  useCloseOnBack(closeOnBack);
  useCloseWhenCovered(onRequestClose, isShown);
  // The keyboard would cover the modal, and the first press would only close the keyboard.
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <Modal
      transparent
      statusBarTranslucent
      {...rest}
      onShow={() => setIsShown(true)}
      onRequestClose={() => closeOnBack?.()}
    >
      <LargestTextScale value={LARGEST_SCALE_IN_SHEETS}>{children}</LargestTextScale>
    </Modal>
  );
}
