import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { BackHandler, type ViewProps } from 'react-native';
import { useEventCallback } from '../hooks/useEventCallback';

/** Lets the back button and the screen reader's escape gesture close an overlay. Gives the properties for its root. */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const screen = useContext(NavigationContext);
  const handleBack = useEventCallback(() => {
    // Another screen may lie over the one that holds this overlay.
    if (!onRequestClose || screen?.isFocused() === false) return false;
    onRequestClose();
    return true;
  });

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handleBack);
    return () => subscription.remove();
  }, [handleBack]);

  return { accessibilityViewIsModal: true, onAccessibilityEscape: handleBack };
}
