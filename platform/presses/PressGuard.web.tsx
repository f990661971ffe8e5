import { type PropsWithChildren, useLayoutEffect } from 'react';
import { getEventTime } from './getEventTime';
import { blockRepeatedKeys } from './repeatedKeys';
import { forgetPressIfMoved, recordTouchStart } from './touches';
import { useTrackUnexpectedContent } from './unexpectedContent';

/** A customer whose finger moves further may want to cancel the press. */
const STEADY_PX = 10;

const PRESSABLE = 'a, button, [tabindex]';

const elementOf = ({ target }: Event) => (target instanceof Element ? target : undefined);

const isUsable = (control: Element) => control.getClientRects().length > 0 && !control.closest('[inert]');

function suppress(event: Event) {
  event.preventDefault();
  event.stopImmediatePropagation();
}

/** Redirects a click to the control that was touched, because the page may have moved since. */
function keepPressOnItsControl() {
  let start: PointerEvent | undefined;
  addEventListener('pointerdown', (event) => (start = event), true);

  function direct(event: PointerEvent) {
    // Clicks by keys or scripts have another `pointerId`, and already reach the right control.
    if (!start || event.pointerId !== start.pointerId) return;
    const control = elementOf(start)?.closest<HTMLElement>(`input, textarea, ${PRESSABLE}`);
    const isSteady = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) < STEADY_PX;
    start = undefined;
    if (!control || control.contains(elementOf(event) ?? null) || !isSteady) return;

    suppress(event);
    const isUnderAlert = document.querySelector('dialog:modal') && !control.closest('dialog');
    if (isUnderAlert || !isUsable(control)) return;
    // The browser may have focused the element that moved under the finger.
    control.focus({ preventScroll: true });
    // `control.click()` would set `detail` to 0, by which accidental presses aren't recognized.
    control.dispatchEvent(new MouseEvent('click', event));
  }
  addEventListener('click', direct, true);
}

function noteTouches() {
  function note(event: PointerEvent) {
    const time = getEventTime(event);
    // Only the first finger presses controls.
    if (event.isPrimary) recordTouchStart(event.clientX, event.clientY, time, time);
  }
  addEventListener('pointerdown', note, true);
  // Scrolling sends `pointercancel`, and a quick press after scrolling isn't a double press.
  addEventListener('pointercancel', () => forgetPressIfMoved(), true);
}

/** A press leaves an invisible text cursor, whose position the browser would calculate in every frame. */
function leaveNoTextCursor() {
  function clear(event: MouseEvent) {
    const isTyping = document.activeElement?.matches('input, textarea');
    const selection = getSelection();
    if (elementOf(event)?.closest(PRESSABLE) && !isTyping && selection?.type === 'Caret') selection.removeAllRanges();
  }
  addEventListener('click', clear, true);
}

function guardPresses() {
  keepPressOnItsControl();
  noteTouches();
  leaveNoTextCursor();
  blockRepeatedKeys();
}

/** Wraps the whole app, to prevent accidental presses and clicks on the wrong control. */
export function PressGuard({ children }: PropsWithChildren) {
  // A layout effect, because `guardPresses` must listen before others do.
  useLayoutEffect(guardPresses, []);
  useTrackUnexpectedContent();
  return children;
}
