export const TOAST_FADE_MS = 200;

export const DEFAULT_TAB_BAR_HEIGHT = 49;
export const DEFAULT_TOAST_MARGIN_BOTTOM = 8;
/** A toast at the top leaves the header's buttons free. */
export const HEADER_HEIGHT = 56;
/** A button 50 high with 20 below it. */
export const BOTTOM_CTA_HEIGHT = 70;
