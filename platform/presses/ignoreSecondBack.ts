import { onBackPress } from '../backButton/onBackPress';
import { DOUBLE_PRESS_MS, ignoreDoublePress } from './touches';

/**
 * Ignores Back for a moment, because an accidental second press would close another page and lose its choices. Call the
 * returned function when the customer opens another page.
 */
export function ignoreSecondBack(): () => void {
  // On the page's own back button.
  ignoreDoublePress();
  // On the back button of the phone or browser.
  const stopIgnoring = onBackPress(() => true);
  setTimeout(stopIgnoring, DOUBLE_PRESS_MS);
  return stopIgnoring;
}
