import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';
import { isBrowser } from '../device/os';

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
  /** Does nothing on a device without haptics. */
  trigger: (kind: HapticKind = 'impactMedium'): Promise<void> => FEEDBACK[kind]().catch(() => undefined),
  /**
   * `pattern` is in milliseconds: a pause, a vibration, a pause, and so on. iOS reads all as pauses, and vibrates
   * between them.
   */
  vibrate: (pattern?: readonly number[]): void =>
    // In browsers, a pattern begins with a vibration, here of 0 ms.
    Vibration.vibrate(pattern && (isBrowser ? [0, ...pattern] : [...pattern])),
};
