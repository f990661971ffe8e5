import { isBrowser } from '@corvane/platform';
import { useEffect, useId } from 'react';

/** Browsers only: focuses the chosen option when the list opens. Returns the id to set on the list. */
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
