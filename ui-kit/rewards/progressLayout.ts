/** A member's progress toward a bonus, such as a higher tier: `step` of `steps`. */
export interface Progress {
  step?: number;
  steps?: number;
  /** If true, the whole bar is filled, whatever `step` is. */
  isBonusUnlocked?: boolean;
}

/** Returns how much of the bar is filled (`target`), and where the bar's message is shown (`place`). */
export function getProgressLayout(
  { step = 0, steps = 0, isBonusUnlocked }: Progress,
  trackWidth: number,
  textWidth: number,
) {
  const ratio = steps > 0 && step > 0 ? step / steps : 0;
  const target = isBonusUnlocked ? 1 : Math.min(ratio, 1);
  // Return no `place` until both widths are measured. Until then, the message stays invisible, because its place
  // depends on these widths.
  if (!trackWidth || !textWidth) return { target };
  // Show the message in the filled part ("inside") if it fits, or if the bonus is unlocked. Otherwise, center the
  // message in the whole bar ("onTrack").
  return { target, place: isBonusUnlocked || ratio * trackWidth >= textWidth ? 'inside' : 'onTrack' } as const;
}
