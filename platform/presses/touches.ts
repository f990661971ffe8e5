import { isTouchTooSoon } from './unexpectedContent';

/** Two presses at the same place within this time count as an accidental double press. */
export const DOUBLE_PRESS_MS = 400;
const NEAR_POINTS = 30;

/**
 * The time between two presses is measured from the start of the first one. If that press was longer than this, only
 * this much of it counts. Otherwise, a double press wouldn't be recognised after a long first press.
 */
const LONGEST_PRESS_MS = 250;

/**
 * How many presses in a row are ignored if only the touch events' timestamps show a double press. After that,
 * `performance.now()` must show it too, or a phone with wrong timestamps would block new controls at this place.
 */
const MOST_IGNORED = 2;

/**
 * The place and time at which a finger came down. `at` is the timestamp of the touch event. Don't compare it with
 * `performance.now()`, because only one of these two clocks runs while an iPhone sleeps.
 */
type Touch = { x: number; y: number; at: number };

/** Identifies a control. Two presses with the same value belong to the same control. */
type Control = unknown;

let touch: (Touch & { heardAt: number; isPress?: boolean }) | undefined;
/**
 * The last press that wasn't ignored. `countedAt` is its time by `performance.now()`. `ignored` is the number of double
 * presses that were ignored since.
 */
let lastPress: (Touch & { control: Control; countedAt: number; ignored: number }) | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/**
 * Records where and when a finger comes down. Call this for every touch, also beside controls. `at` is the time in the
 * event, and `heardAt` the time at which the app received the event, which is later if the app is busy.
 */
export function recordTouchStart(x: number, y: number, at: number, heardAt = performance.now()): void {
  // The previous touch may have hit a busy control, which ignores presses. The customer may go on tapping there, so
  // measure `DOUBLE_PRESS_MS` from that touch.
  if (lastPress && touch && !touch.isPress && touch.at - lastPress.at < DOUBLE_PRESS_MS) {
    lastPress.at = touch.at;
    lastPress.countedAt = touch.heardAt;
  }
  touch = { x, y, at, heardAt };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Forgets the last press if the finger lifts at another place, because the customer has scrolled. They have looked at
 * the page then, so their next press is no accidental double press. Call this without a place if the system reports
 * that the finger begins to scroll.
 */
export function recordTouchEnd(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Ignores the next press if it is the second half of a double press, even on the same control. Without this call, only
 * a press on another control is ignored, because customers may tap the same one quickly, such as a plus.
 */
export function ignoreNextTouchHere(): void {
  if (lastPress) lastPress.control = undefined;
}

/** A press event of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/**
 * False for presses by keys, scripts and screen readers. A finger's click has a `detail` in browsers, and
 * `changedTouches` on phones.
 */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

/**
 * True if the customer meant to press this control. False for the second half of a double press if another control has
 * appeared at that place. Also false if the customer can't have seen yet what they press: unexpected content has just
 * appeared, or the control has changed at `changedAt` (from `performance.now()`).
 */
export function isIntendedPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (!touch || !event || !isByFinger(event)) return true;
  // This is a press by a further finger on a phone. It can't be checked, because only the first finger's place is
  // recorded.
  if (touch.isPress) return true;
  touch.isPress = true;
  if (isTouchTooSoon(touch.heardAt, changedAt)) return false;
  const isAgain = lastPress && lastPress.control !== control && touch.at - lastPress.at < DOUBLE_PRESS_MS;
  const now = performance.now();
  if (lastPress && isAgain && (lastPress.ignored < MOST_IGNORED || now - lastPress.countedAt < DOUBLE_PRESS_MS)) {
    lastPress.ignored += 1;
    return false;
  }
  const liftedAt = event.timestamp ?? event.timeStamp ?? touch.at;
  lastPress = { ...touch, at: Math.max(touch.at, liftedAt - LONGEST_PRESS_MS), control, countedAt: now, ignored: 0 };
  return true;
}
