import type { AccessibilityProps, AccessibilityRole } from 'react-native';
import { definedOnly } from '../styles/definedOnly';

/** React Native's accessibility props, and the test id. */
export interface A11yProps extends AccessibilityProps {
  testID?: string;
}

/**
 * Returns the accessibility props of an element. Leaves out an empty label, because VoiceOver doesn't read the text of
 * an element with an empty label.
 */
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

/** Returns the accessibility props of a check box or a radio button. */
export function getA11PropsForInputElements(label?: string, testID?: string, disabled = false, checked = false) {
  return { ...getAccessibilityLabel(label, testID), 'aria-disabled': disabled, 'aria-checked': checked };
}

/** Adds the element's state to its test id, for example "pay, isDisabled: true". */
export function patchTestId(testID: string, isDisabled = false, isActive?: boolean): string {
  return `${testID}, isDisabled: ${isDisabled}${isActive === undefined ? '' : `, isActive: ${isActive}`}`;
}
