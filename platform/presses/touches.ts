import { isTouchTooSoon } from './unexpectedContent';

/** If two presses at the same place follow each other within this time, the second one may be accidental. */
export const DOUBLE_PRESS_MS = 400;
const NEAR_POINTS = 30;

/**
 * A longer press is recorded as if it had started this long before the finger lifted. Otherwise, `acceptPress` could
 * accept an accidental press right after it.
 */
const LONGEST_PRESS_MS = 250;

/**
 * After this many ignored presses in a row, `acceptPress` also checks `performance.now()`. Otherwise, wrong event
 * timestamps could block presses forever.
 */
const MOST_IGNORED = 2;

/**
 * Where and when a finger came down. Don't compare `at`, the event's timestamp, with `performance.now()`: the two
 * clocks differ after an iPhone has slept.
 */
type Touch = { x: number; y: number; at: number };

/** Identifies a control. Two presses with the same value count as presses on the same control. */
type Control = unknown;

let touch: (Touch & { heardAt: number; isPress?: boolean }) | undefined;
/**
 * The last press that wasn't ignored. `countedAt` is like `at`, but by the clock of `performance.now()`. `ignored`
 * counts the ignored double presses after this press.
 */
let lastPress: (Touch & { control: Control; countedAt: number; ignored: number }) | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/**
 * Records a touch, even one that hits no control. `heardAt` is the time by `performance.now()`, because the event's
 * timestamp `at` can use another clock.
 */
export function recordTouchStart(x: number, y: number, at: number, heardAt = performance.now()): void {
  const previous = touch;
  // If the previous touch pressed nothing, count `DOUBLE_PRESS_MS` from that touch. Otherwise, repeated taps on a
  // disabled button could press what replaces it.
  if (lastPress && previous && !previous.isPress && previous.at - lastPress.at < DOUBLE_PRESS_MS) {
    lastPress.at = previous.at;
    lastPress.countedAt = previous.heardAt;
  }
  touch = { x, y, at, heardAt };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Forgets the last press if the finger has moved away, for example by scrolling. So the next press doesn't count as a
 * double press.
 */
export function forgetPressIfMoved(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  // Without `x` and `y`, the distance is infinite, so the last press is always forgotten.
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/** Ignores a quick second press at the same place, even on the same control. Call this right after the first press. */
export function ignoreDoublePress(): void {
  // `acceptPress` usually allows quick presses on the same control, such as "+". To ignore them here, forget which
  // control was pressed.
  if (lastPress) lastPress.control = undefined;
}

/** A press event of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/**
 * False for presses by keys, scripts and some screen readers. They have no `changedTouches` on phones, and the `detail`
 * 0 in browsers.
 */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

/**
 * Returns false for an accidental press. Also records the press, so call this once per press: a second call returns
 * true.
 */
export function acceptPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (!touch || !event || !isByFinger(event)) return true;
  // If the recorded touch has already caused a press, this press is by another finger. Accept it, because that finger's
  // touch isn't recorded and can't be checked.
  if (touch.isPress) return true;
  touch.isPress = true;
  // Ignore a press right after unexpected content has appeared or the control has changed. Pass `heardAt`, because
  // `changedAt` uses the same clock, `performance.now()`.
  if (isTouchTooSoon(touch.heardAt, changedAt)) return false;
  // A quick press may be accidental if it hits another control at the same place. `recordTouchStart` has already
  // checked the place.
  const isDoublePress = lastPress && lastPress.control !== control && touch.at - lastPress.at < DOUBLE_PRESS_MS;
  // After `MOST_IGNORED` ignored presses, also compare the times by `performance.now()`. Otherwise, wrong event
  // timestamps could block presses forever.
  const now = performance.now();
  if (lastPress && isDoublePress && (lastPress.ignored < MOST_IGNORED || now - lastPress.countedAt < DOUBLE_PRESS_MS)) {
    lastPress.ignored += 1;
    return false;
  }
  const liftedAt = event.timestamp ?? event.timeStamp ?? touch.at;
  // For a long press, record a start shortly before the finger lifted. Otherwise, `acceptPress` might not recognise an
  // accidental second press.
  lastPress = { ...touch, at: Math.max(touch.at, liftedAt - LONGEST_PRESS_MS), control, countedAt: now, ignored: 0 };
  return true;
}
