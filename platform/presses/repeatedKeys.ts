import { getEventTime } from './getEventTime';

/** People with a tremor may accidentally press a key twice within this time. */
const TREMOR_MS = 500;

const SHEET_BACKDROP = '[role="presentation"][tabindex]';
/** On these controls, a held Enter or Space counts as one press. Scrollable areas must keep scrolling with Space. */
const CONTROL = `a, button, [role][tabindex="0"]:not(input, textarea), ${SHEET_BACKDROP}`;

/** Enter and Space are ignored until this time. 0 once the customer moves the focus. */
let pausedUntil = 0;

/** Call this after moving the focus, because an accidental second key press would press the new control. */
export function ignoreKeysBriefly() {
  pausedUntil = performance.now() + TREMOR_MS;
}

/** Held keys press a control only once, even if the focus moves to another one. */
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
    // The app moved the focus before the customer released the key, so a second press can follow only now.
    if (hasAppMovedFocus && isPress(event)) ignoreKeysBriefly();
  }

  function noteFocus({ target }: FocusEvent) {
    const before = sheet;
    sheet = target instanceof Element ? target.closest('[aria-modal], dialog') : null;
    // The focus moves when a sheet opens or closes, and an accidental second press would hit the new control.
    const hasSheetMovedFocus = sheet !== before && !isTabbing;
    if (hasSheetMovedFocus) ignoreKeysBriefly();
    else pausedUntil = 0;
    isTabbing = false;
  }

  addEventListener('keydown', startPress, true);
  addEventListener('keyup', endPress, true);
  addEventListener('focusin', noteFocus, true);
}
