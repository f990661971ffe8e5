import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';

/**
 * Closes a modal when the app opens another page, because the modal would hide that page. Waits until `canClose` is
 * true, because iPhones can't close a modal that is still opening.
 */
export function useCloseWhenCovered(onRequestClose: () => void, canClose = true): void {
  const page = useContext(NavigationContext);
  const closeIfCovered = useEventCallback(() => {
    if (page?.isFocused() === false) onRequestClose();
  });

  useEffect(() => {
    if (!canClose) return undefined;
    closeIfCovered();
    return page?.addListener('blur', closeIfCovered);
  }, [canClose, page, closeIfCovered]);
}
