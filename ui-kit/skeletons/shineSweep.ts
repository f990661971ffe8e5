/** The time in which the shine crosses a block once. */
export const SWEEP_DURATION_MS = 1400;

/**
 * The width of the shine. It starts this distance to the left of a block's left edge, and ends twice this distance to
 * the right of that edge.
 */
export const SHINE_WIDTH = 240;

/** The colors of the block, and of the middle of the shine. */
export type SweepProps = { block: string; shine: string };
