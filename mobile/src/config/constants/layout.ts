export const BUTTON_RADIUS = 2;
/**
 * The space below (sometimes also above) the buttons at a screen's bottom. Despite the name, it isn't the tab bar's own
 * padding.
 */
export const TAB_BAR_PADDING_BOTTOM = 6;
export const SCREEN_HORIZONTAL_PADDING = 16;
export const MEDIUM_BUTTON_HEIGHT = 50;
export const LARGE_BUTTON_HEIGHT = 60;
/** The minimum space below the bag's content. A high checkout bar makes the space bigger. */
export const SCROLL_PADDING_BOTTOM = 80;
/**
 * The height of `CarouselCard`, a card with a promotion. `CarouselCard.tsx` repeats this number, so change both
 * together.
 */
export const CARD_HEIGHT = 209;
/** The opacity of the dark backdrop behind a modal. */
export const MODAL_OPACITY = 0.6;
/** The shortest time between two scroll events, in milliseconds. */
export const SCROLL_EVENT_THROTTLE = 100;

// The constants below are unused. They are kept because `config/index.ts` exports them.
