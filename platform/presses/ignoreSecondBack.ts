import { onBackPress } from '../backButton/onBackPress';
import { DOUBLE_PRESS_MS, ignoreNextTouchHere } from './touches';

/**
 * Ignores a second press on Back for a moment, on the page's button and on the phone's. Call this when the customer has
 * closed a page, and the page behind it would lose their choices if it closed, too.
 */
export function ignoreSecondBack(): void {
  ignoreNextTouchHere();
  setTimeout(
    onBackPress(() => true),
    DOUBLE_PRESS_MS,
  );
}
