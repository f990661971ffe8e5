import type { ViewProps } from 'react-native';
import { useCloseOnBack } from './useCloseOnBack';

/**
 * Calls `onRequestClose` when the customer presses the back button or makes the screen reader's escape gesture. Returns
 * the props for the overlay's root element.
 */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const handleBack = useCloseOnBack(onRequestClose);
  return { accessibilityViewIsModal: true, onAccessibilityEscape: handleBack };
}
