/** People whose hands tremble press a key again after as long as this, or hold it down. */
const TREMOR_MS = 500;

const CONTROL = 'a, button, [tabindex="0"]:not(input, textarea)';

let pausedUntil = 0;

/**
 * Makes Enter and Space do nothing until the key is up and a moment has passed. Call it after moving the focus to another
 * control: the customer may still be pressing the one before, and would undo what that did.
 */
export function pauseKeys() {
  pausedUntil = performance.now() + TREMOR_MS;
}

/** Lets a key press only the control that it went down on, and only once. */
export function guardKeys() {
  let pressed: EventTarget | null = null;

  const isPress = ({ key, target }: KeyboardEvent) =>
    ['Enter', ' '].includes(key) && target instanceof Element && target.matches(CONTROL);

  function startPress(event: KeyboardEvent) {
    if (!isPress(event)) return;
    if (!event.repeat) pressed = event.timeStamp < pausedUntil ? null : event.target;
    if (pressed && !event.repeat) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }

  function endPress(event: KeyboardEvent) {
    if (isPress(event) && event.target !== pressed) pauseKeys();
  }

  addEventListener('keydown', startPress, true);
  addEventListener('keyup', endPress, true);
  // Whoever moves the focus themselves has ended the press before.
  addEventListener('focusin', () => (pausedUntil = 0), true);
}
