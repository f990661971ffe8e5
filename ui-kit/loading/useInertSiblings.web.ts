import { useEffect, useId } from 'react';

/**
 * Makes the elements behind a loader or an error unreachable for keyboards and screen readers. Set the returned id on
 * the loader or error.
 */
export function useInertSiblings(isActive: boolean): string {
  const id = useId();

  useEffect(() => {
    if (!isActive) return;
    const siblings = document.getElementById(id)?.parentElement?.querySelectorAll<HTMLElement>(':scope > *');
    // Don't make the sibling with the focused element inert. Otherwise, a customer who is typing would lose the cursor.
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
