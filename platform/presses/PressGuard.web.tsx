import { type PropsWithChildren, useLayoutEffect } from 'react';
import { getEventTime } from './getEventTime';
import { blockRepeatedKeys } from './repeatedKeys';
import { forgetPressIfMoved, recordTouchStart } from './touches';
import { useTrackUnexpectedContent } from './unexpectedContent';

/**
 * During a normal press, the finger moves less than this. If it moves further, the customer may want to cancel the
 * press.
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
 * Redirects a click to the control on which the touch began. If the page has moved since, the browser would click
 * another control.
 */
function keepPressOnItsControl() {
  let start: PointerEvent | undefined;
  addEventListener('pointerdown', (event) => (start = event), true);

  function direct(event: PointerEvent) {
    // Only redirect the click of the recorded touch. Clicks by keys or scripts have another `pointerId`, and already
    // reach the right control.
    if (!start || event.pointerId !== start.pointerId) return;
    const control = elementOf(start)?.closest<HTMLElement>(`input, textarea, ${PRESSABLE}`);
    const isSteady = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) < STEADY_PX;
    start = undefined;
    if (!control || control.contains(elementOf(event) ?? null) || !isSteady) return;

    suppress(event);
    const isUnderAlert = document.querySelector('dialog:modal') && !control.closest('dialog');
    if (isUnderAlert || !isUsable(control)) return;
    // The browser may have focused the element that moved under the finger. Focus the pressed control instead.
    control.focus({ preventScroll: true });
    // Copy `event` with its `detail`, which `control.click()` would set to 0. Accidental presses are recognized only if
    // `detail` isn't 0.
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
  // When the finger begins to scroll (`pointercancel`), forget the last press. So a quick press after scrolling isn't
  // ignored as a double press.
  addEventListener('pointercancel', () => forgetPressIfMoved(), true);
}

/**
 * Removes the invisible text cursor that a press leaves on the page. Otherwise, the browser calculates its position in
 * every frame, which costs time.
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

/** Wraps the whole app, to prevent accidental presses and clicks on the wrong control. */
export function PressGuard({ children }: PropsWithChildren) {
  // Use a layout effect, because it runs before normal effects. Then `guardPresses` can stop a wrong click before other
  // listeners get it.
  useLayoutEffect(guardPresses, []);
  useTrackUnexpectedContent();
  return children;
}
