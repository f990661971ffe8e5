import { type HapticKind, haptics } from '@corvane/platform';

export function triggerHaptics(kind: HapticKind = 'impactMedium'): void {
  void haptics.trigger(kind);
}
