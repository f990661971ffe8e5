import { definedOnly } from '../styles/definedOnly';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import type { StoreLocationCardProps, StoreStatusLook } from './StoreLocationCardProps';
import { pickStoreStatusMessageStyles, useStoreLocationCardStyles } from './storeLocationCardStyles';

/** The component's key in the theme. */
export enum EStoreLocationCardComponents {
  StoreLocationCard = 'StoreLocationCard',
}

/** The default of the `phoneIconColor` prop. */
export const DEFAULT_STORE_LOCATION_CARD_ICON_COLOR = 'common.accent';
/** The default color of the opening status if the restaurant is closed or its hours are unknown. */
export const DEFAULT_STORE_LOCATION_CARD_CLOSED_NOW_ICON_COLOR = 'error.main';
/** The default color of any other opening status, such as "Closing Soon", and of the clock icon. */
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSED_NOW_ICON_COLOR = 'grey.8';
/** The app never uses this color or the next one. They are kept because `index.ts` exports them. */
export const DEFAULT_STORE_LOCATION_CARD_CLOSING_SOON_ICON_COLOR = 'secondary.informational';
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSING_SOON_ICON_COLOR = 'error.main';
/**
 * The default of the `statusMessages` prop. `StoreStatusMessage` compares the opening status with these texts to find
 * out whether the restaurant is closed.
 */
export const DEFAULT_STORE_LOCATION_CARD_STATUS_MESSAGES = {
  CLOSING_SOON: 'Closing Soon',
  CLOSED_NOW: 'Closed',
  STORE_HOURS_UNAVAILABLE: 'Store hours temporarily unavailable',
};

/**
 * Returns the props that the theme sets for `StoreLocationCard`, and the card's styles: the defaults, merged with the
 * theme's.
 */
export function useStoreLocationCardConfig() {
  const entry = useComponent<ComponentThemeEntry<StoreLocationCardProps>>(
    EStoreLocationCardComponents.StoreLocationCard,
  );
  return { baseProps: entry.baseProps, styles: useStoreLocationCardStyles(entry.baseStyles) };
}

/**
 * Returns only those of the card's props that decide the color of the opening status. Leaves out `undefined` ones, so
 * that they don't override the theme's.
 */
export function pickStoreStatusLook(props: StoreStatusLook = {}): StoreStatusLook {
  return definedOnly({
    statusMessages: props.statusMessages,
    closedNowIconColor: props.closedNowIconColor,
    notClosedNowIconColor: props.notClosedNowIconColor,
    closingSoonIconColor: props.closingSoonIconColor,
    notClosingSoonIconColor: props.notClosingSoonIconColor,
  });
}

/**
 * Returns the props and styles that the theme sets for `StoreStatusMessage`. In the theme, they are part of the entry
 * for `StoreLocationCard`.
 */
export function useStoreStatusMessageStylesConfig() {
  const { baseProps, styles } = useStoreLocationCardConfig();
  return { baseProps: pickStoreStatusLook(baseProps), styles: pickStoreStatusMessageStyles(styles) };
}
