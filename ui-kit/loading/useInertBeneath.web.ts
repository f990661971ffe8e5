import { useEffect, useId } from 'react';

/**
 * Keeps the keyboard and screen readers out of what an active cover hides, which is everything else in its parent.
 * Gives the cover's id.
 */
export function useInertBeneath(isActive: boolean): string {
  const id = useId();

  useEffect(() => {
    if (!isActive) return;
    const siblings = document.getElementById(id)?.parentElement?.querySelectorAll<HTMLElement>(':scope > *');
    // Who is typing beneath the cover would lose the cursor.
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
