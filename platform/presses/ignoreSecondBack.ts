import { onBackPress } from '../backButton/onBackPress';
import { DOUBLE_PRESS_MS, ignoreDoublePress } from './touches';

/**
 * Ignores further presses on Back for a moment, because an accidental second press would close another page. The
 * customer would lose their choices there.
 */
export function ignoreSecondBack(): void {
  // Ignore a quick second press on the page's own back button.
  ignoreDoublePress();
  // Also ignore the back button of the phone or browser.
  const stopIgnoring = onBackPress(() => true);
  setTimeout(stopIgnoring, DOUBLE_PRESS_MS);
}
