import { isBrowser } from '@corvane/platform';
import { useEffect, useId } from 'react';

/**
 * In browsers, focuses the selected or first option of a list with this id. The options need `role="radio"` and
 * `aria-checked`.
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
