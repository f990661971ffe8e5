export const TOAST_FADE_MS = 200;

/** The default height of the app's tab bar. Toasts at the bottom usually appear above the tab bar. */
export const DEFAULT_TAB_BAR_HEIGHT = 49;
/** The space between a toast and the tab bar or button below it. */
export const DEFAULT_TOAST_MARGIN_BOTTOM = 8;
/** The height of a page's header. Toasts at the top are shown below it. */
export const HEADER_HEIGHT = 56;
/**
 * The height of the button ("call to action", CTA) at the bottom of a page, with its margin. Toasts can be shown above
 * this button.
 */
export const BOTTOM_CTA_HEIGHT = 70;
