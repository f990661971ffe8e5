import { getEventTime } from './getEventTime';

/** People whose hands tremble press a key again after as long as this, or hold it down. */
const TREMOR_MS = 500;

/**
 * An area without a role only scrolls, which Space may do for as long as it is held. The free space beside a sheet takes
 * the focus when that opens, and Enter there closes it.
 */
const CONTROL = 'a, button, [role][tabindex="0"]:not(input, textarea), [role="presentation"][tabindex]';

let pausedUntil = 0;

/**
 * Makes Enter and Space do nothing until the key is up and a moment has passed. Call it after moving the focus to another
 * control of the same page: the customer may still be pressing the one before, and would undo what that did.
 */
export function ignoreKeysBriefly() {
  pausedUntil = performance.now() + TREMOR_MS;
}

/** Lets a key press only the control that it went down on, and only once. */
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
    // There is no pause to prolong when a quick customer has pressed Tab before the last key was up.
    if (pausedUntil && isPress(event) && event.target !== pressed) ignoreKeysBriefly();
  }

  function noteFocus({ target }: FocusEvent) {
    const before = sheet;
    sheet = target instanceof Element ? target.closest('[aria-modal], dialog') : null;
    // A sheet or alert moves the focus when it opens or closes. Whoever moves it themselves has ended the press before.
    if (isTabbing || sheet === before) pausedUntil = 0;
    else ignoreKeysBriefly();
    isTabbing = false;
  }

  addEventListener('keydown', startPress, true);
  addEventListener('keyup', endPress, true);
  addEventListener('focusin', noteFocus, true);
}
