import type { ViewProps } from 'react-native';
import { useCloseOnBack } from './useCloseOnBack';

/** Lets the back button and the screen reader's escape gesture close an overlay. Gives the properties for its root. */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const handleBack = useCloseOnBack(onRequestClose);
  return { accessibilityViewIsModal: true, onAccessibilityEscape: handleBack };
}
