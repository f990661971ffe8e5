import { isBrowser } from '@corvane/platform';
import { useEffect, useId } from 'react';

/**
 * In browsers, focuses the selected or first option when a list opens. Set the returned id on the list, and
 * `role="radio"` and `aria-checked` on the options.
 */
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
