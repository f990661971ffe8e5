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
  /** Plays haptic feedback. Does nothing on a device without haptics. */
  trigger: (kind: HapticKind = 'impactMedium'): Promise<void> => FEEDBACK[kind]().catch(() => undefined),
  /**
   * Vibrates once, or in a pattern of milliseconds: a pause, a vibration, a pause, and so on. On iOS, all numbers are
   * pauses, because the length of a vibration is fixed.
   */
  vibrate: (pattern?: readonly number[]): void =>
    // In browsers, a pattern begins with a vibration. So begin with one of 0 ms, before the first pause.
    Vibration.vibrate(pattern && (isBrowser ? [0, ...pattern] : [...pattern])),
};
