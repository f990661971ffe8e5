/** How long the light stripe takes to cross the placeholder blocks once. */
export const SWEEP_DURATION_MS = 1400;

export const SHINE_WIDTH = 240;

/** CSS colors of a placeholder block and of the light stripe. */
export type ShineProps = { block: string; shine: string };
