import { useEffect, useId } from 'react';

/**
 * For an element that covers its siblings, such as a loader. While `isActive` is true, siblings without the focus are
 * `inert`, so that keyboards and screen readers can't reach them. Set the returned id on the covering element.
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
