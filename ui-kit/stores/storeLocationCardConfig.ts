import { definedOnly } from '../styles/definedOnly';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import type { StoreLocationCardProps, StoreStatusLook } from './StoreLocationCardProps';
import { pickStoreStatusMessageStyles, useStoreLocationCardStyles } from './storeLocationCardStyles';

/** The key under which the theme sets the styles and default props of `StoreLocationCard`. */
export enum EStoreLocationCardComponents {
  StoreLocationCard = 'StoreLocationCard',
}

/** The default of the `phoneIconColor` prop, which also colors the route icon. */
export const DEFAULT_STORE_LOCATION_CARD_ICON_COLOR = 'common.accent';
/** The default `closedNowIconColor`. It colors the status text of a closed restaurant, but not the clock icon. */
export const DEFAULT_STORE_LOCATION_CARD_CLOSED_NOW_ICON_COLOR = 'error.main';
/** The default color of the clock icon. While the restaurant is open, the status text also has this color. */
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSED_NOW_ICON_COLOR = 'grey.8';
/** The icon color for restaurants that close soon. Unused, but part of the public API of `ui-kit`. */
export const DEFAULT_STORE_LOCATION_CARD_CLOSING_SOON_ICON_COLOR = 'secondary.informational';
/** The icon color for restaurants that don't close soon. Unused, but part of the public API of `ui-kit`. */
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSING_SOON_ICON_COLOR = 'error.main';
/**
 * The default `statusMessages`, by which the card recognizes a closed restaurant or unknown hours. `CLOSING_SOON` has
 * no effect.
 */
export const DEFAULT_STORE_LOCATION_CARD_STATUS_MESSAGES = {
  CLOSING_SOON: 'Closing Soon',
  CLOSED_NOW: 'Closed',
  STORE_HOURS_UNAVAILABLE: 'Store hours temporarily unavailable',
};

/** Returns the theme's props for `StoreLocationCard`, and the default styles merged with the theme's styles. */
export function useStoreLocationCardConfig() {
  const entry = useComponent<ComponentThemeEntry<StoreLocationCardProps>>(
    EStoreLocationCardComponents.StoreLocationCard,
  );
  return { baseProps: entry.baseProps, styles: useStoreLocationCardStyles(entry.baseStyles) };
}

/**
 * Returns only those props of a `StoreLocationCard` that define the colors of the opening status. Leaves out
 * `undefined` values.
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
 * Returns the default styles of `StoreStatusMessage`, and also its default props. To change them, edit the theme's
 * entry for `StoreLocationCard`.
 */
export function useStoreStatusMessageStylesConfig() {
  const { baseProps, styles } = useStoreLocationCardConfig();
  return { baseProps: pickStoreStatusLook(baseProps), styles: pickStoreStatusMessageStyles(styles) };
}
