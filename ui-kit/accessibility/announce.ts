import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say a string, without moving its cursor. */
export const announce = (text: string) =>
  // Queue the string. Otherwise, VoiceOver would stop saying it when its cursor moves after a press.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
