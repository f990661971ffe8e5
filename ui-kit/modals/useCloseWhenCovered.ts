import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';

/**
 * Closes a modal when another page covers the page that has opened it. The modal is above all pages, so it would hide
 * the new page. Waits until `canClose` is true.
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
