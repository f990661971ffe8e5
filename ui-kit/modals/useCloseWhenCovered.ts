import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';

/** Closes a modal when another page opens. iPhones need `canClose` to be false until the modal is visible. */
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
