import { getEventTime } from './getEventTime';

/**
 * How long `ignoreKeysBriefly` ignores Enter and Space. People with a tremor may accidentally press a key twice within
 * this time.
 */
const TREMOR_MS = 500;

const SHEET_BACKDROP = '[role="presentation"][tabindex]';
/**
 * Selects the controls on which a held Enter or Space counts as one press. Don't include scrollable areas, because a
 * held Space must keep scrolling them.
 */
const CONTROL = `a, button, [role][tabindex="0"]:not(input, textarea), ${SHEET_BACKDROP}`;

/**
 * The time until which Enter and Space are ignored. Becomes 0 when the customer moves the focus, so that both keys work
 * again.
 */
let pausedUntil = 0;

/**
 * Ignores Enter and Space for a moment. Call this after moving the focus, because an accidental second key press would
 * press the new control.
 */
export function ignoreKeysBriefly() {
  pausedUntil = performance.now() + TREMOR_MS;
}

/** Makes Enter and Space press a control only once while they are held, even if the focus moves to another control. */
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
    const hasAppMovedFocus = pausedUntil > 0 && event.target !== pressed;
    // The app moved the focus before the customer released the key. An accidental second press can follow now, so
    // ignore keys briefly again.
    if (hasAppMovedFocus && isPress(event)) ignoreKeysBriefly();
  }

  function noteFocus({ target }: FocusEvent) {
    const before = sheet;
    sheet = target instanceof Element ? target.closest('[aria-modal], dialog') : null;
    // When a sheet opens or closes, the focus moves. Ignore Enter and Space briefly, or an accidental second press
    // would hit the new control.
    const hasSheetMovedFocus = sheet !== before && !isTabbing;
    if (hasSheetMovedFocus) ignoreKeysBriefly();
    else pausedUntil = 0;
    isTabbing = false;
  }

  addEventListener('keydown', startPress, true);
  addEventListener('keyup', endPress, true);
  addEventListener('focusin', noteFocus, true);
}
