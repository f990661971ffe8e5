import { AccessibilityInfo } from 'react-native';

export const announce = (text: string) =>
  // Without the queue, VoiceOver stops the announcement when its cursor moves after a press.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
