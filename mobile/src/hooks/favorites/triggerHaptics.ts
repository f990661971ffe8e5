import { type HapticKind, haptics } from '@corvane/platform';

/** Plays haptic feedback, a short vibration of the phone. */
export function triggerHaptics(kind: HapticKind = 'impactMedium'): void {
  void haptics.trigger(kind);
}
