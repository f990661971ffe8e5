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
    // If another screen covers this one, ignore the back button, because the customer wants to leave the other screen.
    if (!onRequestClose || screen?.isFocused() === false) return false;
    onRequestClose();
    return true;
  }

  useBackButton(handleBack);
  return handleBack;
}
