import { useBackButton } from '@corvane/platform';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Calls `onRequestClose` when the customer presses the back button. Returns a function that does the same, for example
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
