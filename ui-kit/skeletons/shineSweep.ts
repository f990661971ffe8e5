export const SWEEP_DURATION_MS = 1400;

/** The shine is this wide, and travels from as far left of a block's edge to twice as far right of it. */
export const SHINE_WIDTH = 240;

/** The colours of the block and of the shine's middle. */
export type SweepProps = { block: string; shine: string };
