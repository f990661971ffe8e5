import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say a text that nobody has moved to. */
export const announce = (text: string) =>
  // An iPhone would otherwise cut it off for the control that it moves to after a press.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
