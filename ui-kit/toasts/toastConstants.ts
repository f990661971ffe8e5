export const TOAST_FADE_MS = 200;

export const DEFAULT_TAB_BAR_HEIGHT = 49;
/** To the tab bar or button below a toast. */
export const DEFAULT_TOAST_MARGIN_BOTTOM = 8;
/** Toasts at the top are shown below a page's header. */
export const HEADER_HEIGHT = 56;
/** The button at the bottom of a page, with its margin. */
export const BOTTOM_CTA_HEIGHT = 70;
