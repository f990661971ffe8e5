import { isBrowser } from '@corvane/platform';
import { useEffect, useId } from 'react';

const STEP_BY_KEY: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** In a browser the arrow keys walk through an open list of choices, from the chosen one on. Gives the list's id. */
export function useArrowKeys(): string {
  const id = useId();

  useEffect(() => {
    if (!isBrowser) return;

    function moveFocus(event: KeyboardEvent) {
      const step = STEP_BY_KEY[event.key];
      if (!step) return;
      event.preventDefault();
      const rows = [...(document.getElementById(id)?.querySelectorAll<HTMLElement>('[role="radio"]') ?? [])];
      const focusedAt = rows.findIndex((row) => row.matches(':focus'));
      const next = focusedAt < 0 ? (rows.find((row) => row.ariaChecked === 'true') ?? rows[0]) : rows[focusedAt + step];
      next?.focus();
    }
    document.addEventListener('keydown', moveFocus);
    return () => document.removeEventListener('keydown', moveFocus);
  }, [id]);

  return id;
}
