import type { AccessibilityProps, AccessibilityRole } from 'react-native';
import { definedOnly } from '../styles/definedOnly';

/** The props by which screen readers and tests find an element. */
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

/** Returns a test id that contains the element's state. */
export function patchTestId(testID: string, isDisabled = false, isActive?: boolean): string {
  return `${testID}, isDisabled: ${isDisabled}${isActive === undefined ? '' : `, isActive: ${isActive}`}`;
}
