export const BUTTON_RADIUS = 2;
export const TAB_BAR_PADDING_BOTTOM = 6;
export const SCREEN_HORIZONTAL_PADDING = 16;
export const MEDIUM_BUTTON_HEIGHT = 50;
export const LARGE_BUTTON_HEIGHT = 60;
export const SCROLL_PADDING_BOTTOM = 80;
/** The height of reward and deal cards. */
export const CARD_HEIGHT = 209;
export const MODAL_OPACITY = 0.6;
/** The shortest time between two scroll events, in milliseconds. */
export const SCROLL_EVENT_THROTTLE = 100;
/** Not used by the app itself, only exported by an `index.ts`. @public */
export const TOP_PADDING_CARD_PAYMENT = 120;
/** Not used by the app itself, only exported by an `index.ts`. @public */
export const TOP_PADDING_CARD_PAYMENT_NON_SAFEAREA = 180;
