import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';

/**
 * For what lies above all pages: closes it once another page covers the one that has opened it. It would hide that page,
 * and take no presses. It can wait for its turn until `canClose`.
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
