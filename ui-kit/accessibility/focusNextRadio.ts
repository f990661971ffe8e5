const STEP_BY_KEY: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Focuses the next or previous radio button of the group after an arrow key. Returns false for other keys. */
export function focusNextRadio(radio: unknown, key: string): boolean {
  const step = STEP_BY_KEY[key];
  if (!step || !(radio instanceof HTMLElement)) return false;
  const group = radio.closest('[role="radiogroup"]');
  const radios = [...(group?.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled="true"])') ?? [])];
  radios[radios.indexOf(radio) + step]?.focus();
  return true;
}
