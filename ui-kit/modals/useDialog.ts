import type { ViewProps } from 'react-native';
import { useCloseOnBack } from './useCloseOnBack';

/**
 * The props for an overlay's root element. `onRequestClose` serves the back button and the screen reader's escape
 * gesture.
 */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const handleBack = useCloseOnBack(onRequestClose);
  return { accessibilityViewIsModal: true, onAccessibilityEscape: handleBack };
}
