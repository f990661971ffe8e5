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
  // Close only a visible modal, or an iPhone keeps an empty one, which blocks all touches.
  const [isShown, setIsShown] = useState(false);
  const closeOnBack = closesOnBack ? onRequestClose : undefined;
  useCloseOnBack(closeOnBack);
  useCloseWhenCovered(onRequestClose, isShown);
  // Close the keyboard, which would cover the modal and take the first press.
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
