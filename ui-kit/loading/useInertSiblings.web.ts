import { useEffect, useId } from 'react';

/** Keeps keyboards and screen readers away from what is behind a loader or an error. Set the returned id on it. */
export function useInertSiblings(isActive: boolean): string {
  const id = useId();

  useEffect(() => {
    if (!isActive) return;
    const siblings = document.getElementById(id)?.parentElement?.querySelectorAll<HTMLElement>(':scope > *');
    // A customer who is typing would lose the cursor.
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
