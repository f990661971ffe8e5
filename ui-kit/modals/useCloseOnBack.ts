import { useBackButton } from '@corvane/platform';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Lets the back button close an overlay. Gives the handler, for gestures that mean the same. */
export function useCloseOnBack(onRequestClose?: () => void): () => boolean {
  const screen = useContext(NavigationContext);

  function handleBack() {
    // Another screen may lie over the one that holds this overlay.
    if (!onRequestClose || screen?.isFocused() === false) return false;
    onRequestClose();
    return true;
  }

  useBackButton(handleBack);
  return handleBack;
}
