import { isTouchTooSoon } from './unexpectedContent';

/** If two presses at the same place follow each other within this time, the second one may be accidental. */
export const DOUBLE_PRESS_MS = 400;
const NEAR_POINTS = 30;

/**
 * A longer press counts as if it had lasted only this long. So `acceptPress` can still ignore an accidental second
 * press after a long one.
 */
const LONGEST_PRESS_MS = 250;

/**
 * After ignoring this many presses in a row, `acceptPress` no longer relies on event timestamps alone. Otherwise, wrong
 * timestamps could block presses forever.
 */
const MOST_IGNORED = 2;

/**
 * Where and when a finger came down. Don't compare `at`, the event's timestamp, with `performance.now()`: the two
 * clocks differ after an iPhone has slept.
 */
type Touch = { x: number; y: number; at: number };

/** Identifies the pressed control, for example by its id or its element. Two controls with the same id count as one. */
type Control = unknown;

let touch: (Touch & { heardAt: number; isPress?: boolean }) | undefined;
/**
 * The press with which `acceptPress` compares the next one. Its timestamp `at` can be wrong, so `countedAt` also stores
 * the time, from `performance.now()`.
 */
let lastPress: (Touch & { control: Control; countedAt: number; ignored: number }) | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/**
 * Records where and when a finger came down, even if it hit no control. `at` is the event's timestamp. `heardAt` is the
 * time by `performance.now()`, whose clock can differ.
 */
export function recordTouchStart(x: number, y: number, at: number, heardAt = performance.now()): void {
  const previous = touch;
  // After a quick tap on a disabled button, measure `DOUBLE_PRESS_MS` from this tap. Otherwise, the next tap could
  // press a new button at the same place.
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

/** Makes `acceptPress` also ignore a quick second press on the same control. Call this right after the first press. */
export function ignoreDoublePress(): void {
  // Forget which control was pressed. So `acceptPress` ignores a quick second press, as if it hit another control.
  if (lastPress) lastPress.control = undefined;
}

/** A press event of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/**
 * False for presses by keys, scripts and some screen readers. On phones, they have no `changedTouches`. In browsers,
 * their `detail` is 0.
 */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

/**
 * Returns false if a press seems accidental. Call this only once per press, because a second call for the same press
 * always returns true. To ignore presses right after the control has changed, pass the change's `performance.now()` as
 * `changedAt`.
 */
export function acceptPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (!touch || !event || !isByFinger(event)) return true;
  // If the recorded touch has already caused a press, another finger probably caused this one. Accept this press,
  // because its touch wasn't recorded and can't be checked.
  if (touch.isPress) return true;
  touch.isPress = true;
  // Ignore a press right after unexpected content has appeared or the control has changed. Don't pass `touch.at`,
  // because its clock can differ from that of `changedAt`.
  if (isTouchTooSoon(touch.heardAt, changedAt)) return false;
  // A quick press at the same place, but on another control, may be accidental. For another place, `recordTouchStart`
  // has cleared `lastPress`.
  const isDoublePress = lastPress && lastPress.control !== control && touch.at - lastPress.at < DOUBLE_PRESS_MS;
  // After `MOST_IGNORED` ignored presses, ignore another only if `performance.now()` confirms that it is quick.
  // Otherwise, wrong event timestamps could block presses forever.
  const now = performance.now();
  if (lastPress && isDoublePress && (lastPress.ignored < MOST_IGNORED || now - lastPress.countedAt < DOUBLE_PRESS_MS)) {
    lastPress.ignored += 1;
    return false;
  }
  const liftedAt = event.timestamp ?? event.timeStamp ?? touch.at;
  // For a long press, save a later start (`at`), because `DOUBLE_PRESS_MS` is measured from there. Otherwise, an
  // accidental second press could be accepted.
  lastPress = { ...touch, at: Math.max(touch.at, liftedAt - LONGEST_PRESS_MS), control, countedAt: now, ignored: 0 };
  return true;
}
