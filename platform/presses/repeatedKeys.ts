import { getEventTime } from './getEventTime';

/**
 * How long Enter and Space are ignored after the app has moved the focus. People with a tremor may press a key twice
 * within this time.
 */
const TREMOR_MS = 500;

/**
 * Matches the controls that Enter and Space press. Also matches the backdrop of a sheet (`role="presentation"`),
 * because it has the focus when the sheet opens, and Enter closes the sheet there. Doesn't match scrollable areas, so
 * that holding Space still scrolls them.
 */
const CONTROL = 'a, button, [role][tabindex="0"]:not(input, textarea), [role="presentation"][tabindex]';

let pausedUntil = 0;

/**
 * Ignores Enter and Space until the key is up and a moment has passed. Call this after your code has moved the focus to
 * another control. Otherwise, an accidental second key press would press that control.
 */
export function ignoreKeysBriefly() {
  pausedUntil = performance.now() + TREMOR_MS;
}

/**
 * Makes Enter and Space press only the control that had the focus when the key went down, and only once while the key
 * is held.
 */
export function blockRepeatedKeys() {
  let pressed: EventTarget | null = null;
  let sheet: Element | null = null;
  let isTabbing = false;

  const isPress = ({ key, target }: KeyboardEvent) =>
    ['Enter', ' '].includes(key) && target instanceof Element && target.matches(CONTROL);

  function startPress(event: KeyboardEvent) {
    isTabbing = event.key === 'Tab';
    if (!isPress(event)) return;
    if (!event.repeat) pressed = getEventTime(event) < pausedUntil ? null : event.target;
    if (pressed && !event.repeat) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }

  function endPress(event: KeyboardEvent) {
    // The app has moved the focus, and the customer releases the key only now. Ignore keys for another moment, because
    // an accidental second key press may still follow. If the customer has moved the focus, `pausedUntil` is 0.
    if (pausedUntil && isPress(event) && event.target !== pressed) ignoreKeysBriefly();
  }

  function noteFocus({ target }: FocusEvent) {
    const before = sheet;
    sheet = target instanceof Element ? target.closest('[aria-modal], dialog') : null;
    // If the focus enters or leaves a sheet or an alert without the Tab key, the app has moved it. So ignore keys
    // briefly.
    if (isTabbing || sheet === before) pausedUntil = 0;
    else ignoreKeysBriefly();
    isTabbing = false;
  }

  addEventListener('keydown', startPress, true);
  addEventListener('keyup', endPress, true);
  addEventListener('focusin', noteFocus, true);
}
