import { onBackPress } from '../backButton/onBackPress';
import { DOUBLE_PRESS_MS, ignoreNextTouchHere } from './touches';

/**
 * Call it when a page comes to the front that would lose something if it closed now. An unsteady thumb may press Back
 * again there, on the page or on the phone, and meant only the page above.
 */
export function ignoreSecondBack(): void {
  ignoreNextTouchHere();
  setTimeout(
    onBackPress(() => true),
    DOUBLE_PRESS_MS,
  );
}
