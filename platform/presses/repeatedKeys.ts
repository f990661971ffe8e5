import { getEventTime } from './getEventTime';

/**
 * How long Enter and Space are ignored after the app has moved the focus. People with a tremor may press a key twice
 * within this time.
 */
const TREMOR_MS = 500;

/**
 * The elements that Enter and Space press. Scrollable areas are left out, because Space may scroll them while it is
 * held. The backdrop of a sheet has the role "presentation": it gets the focus when the sheet opens, and Enter there
 * closes the sheet.
 */
const CONTROL = 'a, button, [role][tabindex="0"]:not(input, textarea), [role="presentation"][tabindex]';

let pausedUntil = 0;

/**
 * Ignores Enter and Space until the key is up and a moment has passed. Call this after you move the focus to another
 * control of the same page. Otherwise, a customer who is still holding the key would press the new control by mistake.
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
    // The app has moved the focus while this key was held, so go on ignoring keys for a moment. If the customer has
    // moved the focus with Tab, `pausedUntil` is 0, and keys aren't ignored.
    if (pausedUntil && isPress(event) && event.target !== pressed) ignoreKeysBriefly();
  }

  function noteFocus({ target }: FocusEvent) {
    const before = sheet;
    sheet = target instanceof Element ? target.closest('[aria-modal], dialog') : null;
    // Ignore keys briefly if a sheet or an alert has moved the focus by opening or closing, but not if the customer has
    // moved it.
    if (isTabbing || sheet === before) pausedUntil = 0;
    else ignoreKeysBriefly();
    isTabbing = false;
  }

  addEventListener('keydown', startPress, true);
  addEventListener('keyup', endPress, true);
  addEventListener('focusin', noteFocus, true);
}
