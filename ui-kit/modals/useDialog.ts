import type { ViewProps } from 'react-native';
import { useCloseOnBack } from './useCloseOnBack';

/** For an overlay's root element. The back button and screen readers' escape gesture call `onRequestClose`. */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const handleBack = useCloseOnBack(onRequestClose);
  return { accessibilityViewIsModal: true, onAccessibilityEscape: handleBack };
}
