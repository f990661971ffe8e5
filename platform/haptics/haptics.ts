import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';

const FEEDBACK = {
  selection: () => Haptics.selectionAsync(),
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  impactMedium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
  impactHeavy: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationWarning: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

export type HapticKind = keyof typeof FEEDBACK;

export const haptics = {
  /** Plays haptic feedback. Does nothing on a device that has none. */
  trigger: (kind: HapticKind = 'impactMedium'): Promise<void> => FEEDBACK[kind]().catch(() => undefined),
  /**
   * Vibrates once, or in a pattern of milliseconds: a pause, a vibration, a pause, and so on. Only Android follows the
   * pattern exactly. iPhones vibrate after each of its times, and browsers begin with a vibration, not with a pause.
   */
  vibrate: (pattern?: readonly number[]): void => Vibration.vibrate(pattern && [...pattern]),
};
