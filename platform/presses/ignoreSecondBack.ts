import { onBackPress } from '../backButton/onBackPress';
import { DOUBLE_PRESS_MS, ignoreNextTouchHere } from './touches';

/**
 * Ignores a second press on Back, by the page's button or the phone's, for a moment. Call this when the page above has
 * closed, if this page would lose the customer's choices by closing, too.
 */
export function ignoreSecondBack(): void {
  ignoreNextTouchHere();
  setTimeout(
    onBackPress(() => true),
    DOUBLE_PRESS_MS,
  );
}
