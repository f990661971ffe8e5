import { definedOnly } from '../styles/definedOnly';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import type { StoreLocationCardProps, StoreStatusLook } from './StoreLocationCardProps';
import { pickStoreStatusMessageStyles, useStoreLocationCardStyles } from './storeLocationCardStyles';

/** The component's key in the theme. */
export enum EStoreLocationCardComponents {
  StoreLocationCard = 'StoreLocationCard',
}

export const DEFAULT_STORE_LOCATION_CARD_ICON_COLOR = 'common.accent';
/** The color of the opening status if the restaurant is closed. */
export const DEFAULT_STORE_LOCATION_CARD_CLOSED_NOW_ICON_COLOR = 'error.main';
/** The color of the opening status if the restaurant isn't closed, and of the clock icon. */
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSED_NOW_ICON_COLOR = 'grey.8';
/** Not used, and neither is the next color. */
export const DEFAULT_STORE_LOCATION_CARD_CLOSING_SOON_ICON_COLOR = 'secondary.informational';
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSING_SOON_ICON_COLOR = 'error.main';
export const DEFAULT_STORE_LOCATION_CARD_STATUS_MESSAGES = {
  CLOSING_SOON: 'Closing Soon',
  CLOSED_NOW: 'Closed',
  STORE_HOURS_UNAVAILABLE: 'Store hours temporarily unavailable',
};

/** Returns the theme entry of `StoreLocationCard`, with resolved styles. */
export function useStoreLocationCardConfig() {
  const entry = useComponent<ComponentThemeEntry<StoreLocationCardProps>>(
    EStoreLocationCardComponents.StoreLocationCard,
  );
  return { baseProps: entry.baseProps, styles: useStoreLocationCardStyles(entry.baseStyles) };
}

/** Returns only the props for the line with the opening status. */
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
 * Returns the props and styles that the theme has for the line with the opening status. They are a part of the theme
 * entry of `StoreLocationCard`.
 */
export function useStoreStatusMessageStylesConfig() {
  const { baseProps, styles } = useStoreLocationCardConfig();
  return { baseProps: pickStoreStatusLook(baseProps), styles: pickStoreStatusMessageStyles(styles) };
}
