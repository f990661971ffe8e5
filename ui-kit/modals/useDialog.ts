import type { ViewProps } from 'react-native';
import { useCloseOnBack } from './useCloseOnBack';

/**
 * Returns the props for the root element of a dialog or another overlay. Calls `onRequestClose` for the back button and
 * for the screen reader's escape gesture.
 */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const handleBack = useCloseOnBack(onRequestClose);
  return { accessibilityViewIsModal: true, onAccessibilityEscape: handleBack };
}
