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

/** Not for text fields. */
export function getA11PropsForInputElements(label?: string, testID?: string, disabled = false, checked = false) {
  return { ...getAccessibilityLabel(label, testID), 'aria-disabled': disabled, 'aria-checked': checked };
}

/** Adds the element's state, so that tests can check it: "pay, isDisabled: true". */
export function patchTestId(testID: string, isDisabled = false, isActive?: boolean): string {
  return `${testID}, isDisabled: ${isDisabled}${isActive === undefined ? '' : `, isActive: ${isActive}`}`;
}
