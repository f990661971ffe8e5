const STEP_BY_KEY: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Moves the browser's focus through a radio group with the arrow keys. Returns false for any other key. */
export function focusNextRadio(radio: unknown, key: string): boolean {
  const step = STEP_BY_KEY[key];
  if (!step || !(radio instanceof HTMLElement)) return false;
  const group = radio.closest('[role="radiogroup"]');
  const radios = [...(group?.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled="true"])') ?? [])];
  radios[radios.indexOf(radio) + step]?.focus();
  return true;
}
