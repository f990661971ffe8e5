import { isBrowser } from '@corvane/platform';
import { useEffect, useId } from 'react';

/** In a browser a list of choices opens with the focus on the chosen one. Gives the list's id. */
export function useFocusOnChosen(): string {
  const id = useId();

  useEffect(() => {
    if (!isBrowser) return;
    const rows = [...(document.getElementById(id)?.querySelectorAll<HTMLElement>('[role="radio"]') ?? [])];
    const start = rows.find((row) => row.getAttribute('aria-checked') === 'true') ?? rows[0];
    start?.focus({ preventScroll: true });
  }, [id]);

  return id;
}
