import { isTouchTooSoon } from './unexpectedContent';

/**
 * Whoever presses twice by mistake touches again sooner, and nearer to the first place. Hardly anybody recognises what is
 * new there and presses it as soon.
 */
export const DOUBLE_PRESS_MS = 400;
const NEAR_POINTS = 30;

/** What is new comes only when the finger lifts. So a slower press counts as if it had taken no longer than this. */
const LONGEST_PRESS_MS = 250;

/**
 * The most presses in a row that are ignored as a thumb's mistake, unless the app's own clock confirms that they follow within
 * `AGAIN_MS`. Otherwise, the phone reports wrong times, and the customer could never press anything else at this place.
 */
const MOST_IGNORED = 2;

/** `at` is the touch's own time. On an iPhone, its clock stops while the phone sleeps, and `performance.now()` goes on. */
type Touch = { x: number; y: number; at: number };

/** Names the control: the same value is the same control. */
type Control = unknown;

let touch: (Touch & { heardAt: number; isPress?: boolean }) | undefined;
/** `countedAt` is by `performance.now()`. `ignored` counts the presses that came after it, and were taken for a mistake. */
let lastPress: (Touch & { control: Control; countedAt: number; ignored: number }) | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/**
 * Call it when a finger comes down, whatever it touches: where and when it does so decides for whom its press counts. The
 * app may be busy and hear of it late, so `at` is the time that the event carries.
 */
export function recordTouchStart(x: number, y: number, at: number, heardAt = performance.now()): void {
  // A control that has become busy takes no press, but whoever goes on tapping it still means it.
  if (lastPress && touch && !touch.isPress && touch.at - lastPress.at < DOUBLE_PRESS_MS) {
    lastPress.at = touch.at;
    lastPress.countedAt = touch.heardAt;
  }
  touch = { x, y, at, heardAt };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Call it where that finger is lifted, or with no place when it begins to scroll. Whoever drags a list looks at what they
 * press next.
 */
export function recordTouchEnd(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/** The next touch at this place then means no control that it finds, not even the one that was pressed. */
export function ignoreNextTouchHere(): void {
  if (lastPress) lastPress.control = undefined;
}

/** Phones and browsers spell the time differently at which the finger was lifted. */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/** Keys, scripts and screen readers press without a finger. A browser counts its clicks, and a phone lists its touches. */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

/**
 * Whether the customer means this control. A finger that touches the same place again soon means only the control that it
 * has pressed there, and not what has come into its place. One that touches what has changed just now, at `changedAt` by
 * `performance.now()`, means nothing.
 */
export function isIntendedPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (!touch || !event || !isByFinger(event)) return true;
  // On a phone, a second finger presses while the first one rests on the page, and nothing is known of its place.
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
