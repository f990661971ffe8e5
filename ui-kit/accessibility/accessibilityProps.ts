import type { AccessibilityProps, AccessibilityRole } from 'react-native';
import { definedOnly } from '../styles/definedOnly';

export interface AccessibilityPropsWithTestID extends AccessibilityProps {
  testID?: string;
}

/** Returns an object with the accessibility props and the `testID`, not only the label. */
export function getAccessibilityLabel(
  label?: string,
  testID?: string,
  accessible?: boolean,
  accessibilityRole?: AccessibilityRole,
  accessibilityHint?: string,
) {
  return definedOnly({
    // Leave out an empty label. In browsers, it would hide a `Text` from screen readers.
    accessibilityLabel: label || undefined,
    testID,
    accessible,
    accessibilityRole,
    accessibilityHint,
  });
}

/** Returns the accessibility ("a11y") props of a check box or a radio button. Not for text fields. */
export function getA11PropsForInputElements(label?: string, testID?: string, disabled = false, checked = false) {
  return { ...getAccessibilityLabel(label, testID), 'aria-disabled': disabled, 'aria-checked': checked };
}

/**
 * Returns a test id that also contains the element's state, such as "pay, isDisabled: true". Tests can then check this
 * state.
 */
export function patchTestId(testID: string, isDisabled = false, isActive?: boolean): string {
  return `${testID}, isDisabled: ${isDisabled}${isActive === undefined ? '' : `, isActive: ${isActive}`}`;
}
