/** A member's progress toward a bonus: `step` of `steps`. */
export interface Progress {
  step?: number;
  steps?: number;
  /** If true, the whole bar is filled, whatever `step` is, and the badge at its end has its active color. */
  isBonusUnlocked?: boolean;
}

/**
 * Returns the filled share of the bar (`target`), and whether the message is inside the filled part or in the whole bar
 * (`place`). `place` is missing until both widths are measured.
 */
export function getProgressLayout(
  { step = 0, steps = 0, isBonusUnlocked }: Progress,
  trackWidth: number,
  textWidth: number,
) {
  const ratio = steps > 0 && step > 0 ? step / steps : 0;
  const target = isBonusUnlocked ? 1 : Math.min(ratio, 1);
  if (!trackWidth || !textWidth) return { target };
  return { target, place: isBonusUnlocked || ratio * trackWidth >= textWidth ? 'inside' : 'onTrack' } as const;
}
