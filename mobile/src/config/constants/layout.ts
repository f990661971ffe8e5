export const BUTTON_RADIUS = 2;
/** Despite its name, the space around the buttons at a screen's bottom. */
export const TAB_BAR_PADDING_BOTTOM = 6;
export const SCREEN_HORIZONTAL_PADDING = 16;
export const MEDIUM_BUTTON_HEIGHT = 50;
export const LARGE_BUTTON_HEIGHT = 60;
/** The minimum. A high checkout bar makes the space bigger. */
export const SCROLL_PADDING_BOTTOM = 80;
/** `CarouselCard.tsx` repeats this number, so change both together. */
export const CARD_HEIGHT = 209;
/** The dark backdrop behind a modal. */
export const MODAL_OPACITY = 0.6;
/** In milliseconds. */
export const SCROLL_EVENT_THROTTLE = 100;
