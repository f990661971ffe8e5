/** People whose hands tremble press a key again after as long as this, or hold it down. */
const TREMOR_MS = 500;

/** An area without a role only scrolls, which Space may do for as long as it is held. */
const CONTROL = 'a, button, [role][tabindex="0"]:not(input, textarea)';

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
    // There is no pause to prolong when a quick customer has pressed Tab before the last key was up.
    if (pausedUntil && isPress(event) && event.target !== pressed) pauseKeys();
  }

  addEventListener('keydown', startPress, true);
  addEventListener('keyup', endPress, true);
  // Whoever moves the focus themselves has ended the press before.
  addEventListener('focusin', () => (pausedUntil = 0), true);
}
