import { useEffect, useId } from 'react';

/**
 * While a loader is active, makes the elements beside it in the same parent `inert`, so that keyboards and screen
 * readers can't reach what the loader covers. Returns the id to set on the loader.
 */
export function useInertSiblings(isActive: boolean): string {
  const id = useId();

  useEffect(() => {
    if (!isActive) return;
    const siblings = document.getElementById(id)?.parentElement?.querySelectorAll<HTMLElement>(':scope > *');
    // Skip the sibling that has the focus, so that a customer who is typing doesn't lose the cursor.
    const hidden = [...(siblings ?? [])].filter(
      (element) => element.id !== id && !element.inert && !element.contains(document.activeElement),
    );
    for (const element of hidden) element.inert = true;
    return () => {
      for (const element of hidden) element.inert = false;
    };
  }, [id, isActive]);

  return id;
}
