/** How long the light stripe takes to move once across the placeholder blocks. */
export const SWEEP_DURATION_MS = 1400;

/** The width of the light stripe on placeholder blocks. */
export const SHINE_WIDTH = 240;

/** The props of `Shine`: the CSS colors of a placeholder block and of the light stripe that moves across it. */
export type ShineProps = { block: string; shine: string };
