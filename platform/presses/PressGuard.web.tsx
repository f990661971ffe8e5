import { type PropsWithChildren, useLayoutEffect } from 'react';
import { getEventTime } from './getEventTime';
import { blockRepeatedKeys } from './repeatedKeys';
import { forgetPressIfMoved, recordTouchStart } from './touches';
import { useTrackUnexpectedContent } from './unexpectedContent';

// On a phone, a press belongs to the control on which the touch began, even if the page moves. A browser looks for the
// control only when the finger lifts. This file lets browsers behave like phones.

/**
 * If the finger has moved farther than this, the click isn't sent to the control on which the touch began. The customer
 * may have moved away from the control to cancel the press.
 */
const STEADY_PX = 10;

const PRESSABLE = 'a, button, [tabindex]';

const elementOf = ({ target }: Event) => (target instanceof Element ? target : undefined);

const isUsable = (control: Element) => control.getClientRects().length > 0 && !control.closest('[inert]');

function suppress(event: Event) {
  event.preventDefault();
  event.stopImmediatePropagation();
}

/**
 * Sends a click to the control on which the touch began, even if the page has moved since then, for example because a
 * form shows an error. The browser would click what is under the finger now.
 */
function keepPressOnItsControl() {
  let start: PointerEvent | undefined;
  addEventListener('pointerdown', (event) => (start = event), true);

  function direct(event: PointerEvent) {
    // Leave clicks by keys and scripts as they are. They already reach the right control.
    if (!start || event.pointerId !== start.pointerId) return;
    const control = elementOf(start)?.closest<HTMLElement>(`input, textarea, ${PRESSABLE}`);
    const isSteady = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) < STEADY_PX;
    start = undefined;
    if (!control || control.contains(elementOf(event) ?? null) || !isSteady) return;

    suppress(event);
    const isUnderAlert = document.querySelector('dialog:modal') && !control.closest('dialog');
    if (isUnderAlert || !isUsable(control)) return;
    // Focus the control, because the browser has focused the element that is now under the finger.
    control.focus({ preventScroll: true });
    // Copy the event instead of calling `click()`, so that `isIntendedPress` still recognises a finger's press.
    control.dispatchEvent(new MouseEvent('click', event));
  }
  addEventListener('click', direct, true);
}

function noteTouches() {
  function note(event: PointerEvent) {
    const time = getEventTime(event);
    // Ignore further fingers: only the first one presses controls.
    if (event.isPrimary) recordTouchStart(event.clientX, event.clientY, time, time);
  }
  addEventListener('pointerdown', note, true);
  // Browsers send `pointercancel` when the finger begins to scroll. A press after scrolling isn't treated as an
  // accidental double press.
  addEventListener('pointercancel', () => forgetPressIfMoved(), true);
}

/**
 * Removes the invisible text cursor that a press leaves on the page. Otherwise, the browser would calculate the
 * cursor's position in every frame, which costs time.
 */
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

/**
 * Wraps the whole app and records its presses. `isIntendedPress` needs this to ignore accidental presses, for example
 * on a control that the customer can't have seen yet.
 */
export function PressGuard({ children }: PropsWithChildren) {
  // Use a layout effect, so that these listeners are the page's first ones, and can stop an event for all others. They
  // are never removed.
  useLayoutEffect(guardPresses, []);
  useTrackUnexpectedContent();
  return children;
}
