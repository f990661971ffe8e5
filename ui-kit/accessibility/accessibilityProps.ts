import type { AccessibilityProps, AccessibilityRole } from 'react-native';
import { definedOnly } from '../styles/definedOnly';

/** What any element takes to be found by screen readers and tests. */
export interface A11yProps extends AccessibilityProps {
  testID?: string;
}

/** An empty label is left out: on iOS it would make the screen reader skip the element's text. */
export function getAccessibilityLabel(
  label?: string,
  testID?: string,
  accessible?: boolean,
  accessibilityRole?: AccessibilityRole,
  accessibilityHint?: string,
) {
  return definedOnly({
    accessibilityLabel: label || undefined,
    testID,
    accessible,
    accessibilityRole,
    accessibilityHint,
  });
}

export function getA11PropsForInputElements(label?: string, testID?: string, disabled = false, checked = false) {
  return { ...getAccessibilityLabel(label, testID), 'aria-disabled': disabled, 'aria-checked': checked };
}

/** A test identifier that also tells the element's state. */
export function patchTestId(testID: string, isDisabled = false, isActive?: boolean): string {
  return `${testID}, isDisabled: ${isDisabled}${isActive === undefined ? '' : `, isActive: ${isActive}`}`;
}
