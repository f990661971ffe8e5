import { useBackButton } from '@corvane/platform';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Calls `onRequestClose` when the customer presses the back button. The returned function also calls it, for example
 * for the Escape key.
 */
export function useCloseOnBack(onRequestClose?: () => void): () => boolean {
  const screen = useContext(NavigationContext);

  function handleBack() {
    // Ignore the back button if another screen covers this overlay's screen.
    if (!onRequestClose || screen?.isFocused() === false) return false;
    onRequestClose();
    return true;
  }

  useBackButton(handleBack);
  return handleBack;
}
