import { onBackPress } from '../backButton/onBackPress';
import { DOUBLE_PRESS_MS, ignoreDoublePress } from './touches';

/**
 * Ignores further presses on Back for a moment, both on the page's back button and on that of the phone or browser.
 * Call this when the customer has closed a page with Back, and an accidental second press would also close the page
 * behind it and lose the customer's choices there.
 */
export function ignoreSecondBack(): void {
  ignoreDoublePress();
  setTimeout(
    onBackPress(() => true),
    DOUBLE_PRESS_MS,
  );
}
