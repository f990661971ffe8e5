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
  /** A device without a haptic engine stays still. */
  trigger: (kind: HapticKind = 'impactMedium'): Promise<void> => FEEDBACK[kind]().catch(() => undefined),
  /** Alternating pauses and pulses, in milliseconds. */
  vibrate: (pattern: readonly number[]): void => Vibration.vibrate([...pattern]),
};
