export interface Progress {
  step?: number;
  steps?: number;
  /** Fills the bar and its badge, whatever the step. */
  isBonusUnlocked?: boolean;
}

/** The filled share of the track, and the message's place: none until both widths have been measured. */
export function progressLayout(
  { step = 0, steps = 0, isBonusUnlocked }: Progress,
  trackWidth: number,
  textWidth: number,
) {
  const ratio = steps > 0 && step > 0 ? step / steps : 0;
  const target = isBonusUnlocked ? 1 : Math.min(ratio, 1);
  if (!trackWidth || !textWidth) return { target };
  return { target, place: isBonusUnlocked || ratio * trackWidth >= textWidth ? 'inside' : 'onTrack' } as const;
}
