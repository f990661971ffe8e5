import { type PropsWithChildren, useLayoutEffect } from 'react';
import { getEventTime } from './getEventTime';
import { blockRepeatedKeys } from './repeatedKeys';
import { recordTouchEnd, recordTouchStart } from './touches';
import { useTrackUnexpectedContent } from './unexpectedContent';

// A phone gives a press to the control that it began on, and a closed page stays under the finger while it slides away.
// A browser does neither.

/** A finger that strays farther than this has changed its mind. */
const STEADY_PX = 10;

const PRESSABLE = 'a, button, [tabindex]';

const elementOf = ({ target }: Event) => (target instanceof Element ? target : undefined);

const isUsable = (control: Element) => control.getClientRects().length > 0 && !control.closest('[inert]');

function suppress(event: Event) {
  event.preventDefault();
  event.stopImmediatePropagation();
}

/**
 * Gives a press to the control that it began on. The browser looks for the control again when the finger lifts: had the
 * page slid on by then, or a form shown an error, the press would be lost, or go to what lies there now.
 */
function keepPressOnItsControl() {
  let start: PointerEvent | undefined;
  addEventListener('pointerdown', (event) => (start = event), true);

  function direct(event: PointerEvent) {
    // Keys and scripts click without a finger.
    if (!start || event.pointerId !== start.pointerId) return;
    const control = elementOf(start)?.closest<HTMLElement>(`input, textarea, ${PRESSABLE}`);
    const isSteady = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) < STEADY_PX;
    start = undefined;
    if (!control || control.contains(elementOf(event) ?? null) || !isSteady) return;

    suppress(event);
    const isUnderAlert = document.querySelector('dialog:modal') && !control.closest('dialog');
    if (isUnderAlert || !isUsable(control)) return;
    // After a tap the browser has put the cursor into what lies there now.
    control.focus({ preventScroll: true });
    // Unlike `click()`, this stays the click of a finger.
    control.dispatchEvent(new MouseEvent('click', event));
  }
  addEventListener('click', direct, true);
}

function noteTouches() {
  function note(event: PointerEvent) {
    const time = getEventTime(event);
    // A second finger presses nothing.
    if (event.isPrimary) recordTouchStart(event.clientX, event.clientY, time, time);
  }
  addEventListener('pointerdown', note, true);
  // A browser reports no more of a finger that begins to scroll.
  addEventListener('pointercancel', () => recordTouchEnd(), true);
}

/** A press also puts a text cursor on the page. Nobody sees it, but the browser looks for its place in every frame. */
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

/** Lets a press count only for what the customer saw when they decided it. The whole app stands in it. */
export function PressGuard({ children }: PropsWithChildren) {
  // Before any other listener of the app, so that none hears of a press that is dropped. The page keeps it to its end.
  useLayoutEffect(guardPresses, []);
  useTrackUnexpectedContent();
  return children;
}
