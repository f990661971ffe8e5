import { useBackButton } from '@corvane/platform';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Closes an overlay on the back button. Returns the handler, so that a gesture or the Escape key can also close the
 * overlay.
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
