export const BUTTON_RADIUS = 2;
/** The space below the buttons at the bottom of some screens. Usually, the tab bar comes next. */
export const TAB_BAR_PADDING_BOTTOM = 6;
export const SCREEN_HORIZONTAL_PADDING = 16;
export const MEDIUM_BUTTON_HEIGHT = 50;
export const LARGE_BUTTON_HEIGHT = 60;
/** The minimum space below the bag's content. A high checkout bar makes the space bigger. */
export const SCROLL_PADDING_BOTTOM = 80;
/** The height of a restaurant's marketing cards. If you change it, also change the copy in `CarouselCard.tsx`. */
export const CARD_HEIGHT = 209;
/** The opacity of the dark backdrop behind a modal. */
export const MODAL_OPACITY = 0.6;
/** The shortest time between two scroll events, in milliseconds. */
export const SCROLL_EVENT_THROTTLE = 100;
/** Not used at present, but exported by `config/index.ts`. Likely the space above the card payment form. @public */
export const TOP_PADDING_CARD_PAYMENT = 120;
/**
 * Not used at present, but exported by `config/index.ts`. Likely the space above the card payment form, without a safe
 * area. @public
 */
export const TOP_PADDING_CARD_PAYMENT_NON_SAFEAREA = 180;
