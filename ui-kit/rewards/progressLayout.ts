/** `step` of `steps` toward a bonus, such as a higher tier. */
export interface Progress {
  step?: number;
  steps?: number;
  /** Fills the whole bar, whatever `step` is. */
  isBonusUnlocked?: boolean;
}

/** Returns how much of the bar is filled, and where its message is shown. */
export function getProgressLayout(
  { step = 0, steps = 0, isBonusUnlocked }: Progress,
  trackWidth: number,
  textWidth: number,
) {
  const ratio = steps > 0 && step > 0 ? step / steps : 0;
  const target = isBonusUnlocked ? 1 : Math.min(ratio, 1);
  // The message stays invisible until both widths are measured.
  if (!trackWidth || !textWidth) return { target };
  // In the filled part if the message fits there, or if the bonus is unlocked. Otherwise, in the middle of the bar.
  return { target, place: isBonusUnlocked || ratio * trackWidth >= textWidth ? 'inside' : 'onTrack' } as const;
}
