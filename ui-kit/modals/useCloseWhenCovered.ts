import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';

/**
 * Closes a modal, which would hide a newly opened page. iPhones can't close one that is still opening, so wait for
 * `canClose`.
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
