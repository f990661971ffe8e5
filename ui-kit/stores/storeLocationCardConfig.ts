import { definedOnly } from '../styles/definedOnly';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import type { StoreLocationCardProps, StoreStatusLook } from './StoreLocationCardProps';
import { pickStoreStatusMessageStyles, useStoreLocationCardStyles } from './storeLocationCardStyles';

export enum EStoreLocationCardComponents {
  StoreLocationCard = 'StoreLocationCard',
}

/** The route icon has this color, too. */
export const DEFAULT_STORE_LOCATION_CARD_ICON_COLOR = 'common.accent';
export const DEFAULT_STORE_LOCATION_CARD_CLOSED_NOW_ICON_COLOR = 'error.main';
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSED_NOW_ICON_COLOR = 'grey.8';
/** Unused. */
export const DEFAULT_STORE_LOCATION_CARD_CLOSING_SOON_ICON_COLOR = 'secondary.informational';
/** Unused. */
export const DEFAULT_STORE_LOCATION_CARD_NOT_CLOSING_SOON_ICON_COLOR = 'error.main';
export const DEFAULT_STORE_LOCATION_CARD_STATUS_MESSAGES = {
  CLOSING_SOON: 'Closing Soon',
  CLOSED_NOW: 'Closed',
  STORE_HOURS_UNAVAILABLE: 'Store hours temporarily unavailable',
};

export function useStoreLocationCardConfig() {
  const entry = useComponent<ComponentThemeEntry<StoreLocationCardProps>>(
    EStoreLocationCardComponents.StoreLocationCard,
  );
  return { baseProps: entry.baseProps, styles: useStoreLocationCardStyles(entry.baseStyles) };
}

/** Leaves out `undefined` values. */
export function pickStoreStatusLook(props: StoreStatusLook = {}): StoreStatusLook {
  return definedOnly({
    statusMessages: props.statusMessages,
    closedNowIconColor: props.closedNowIconColor,
    notClosedNowIconColor: props.notClosedNowIconColor,
    closingSoonIconColor: props.closingSoonIconColor,
    notClosingSoonIconColor: props.notClosingSoonIconColor,
  });
}

/** From the theme's entry for `StoreLocationCard`. */
export function useStoreStatusMessageStylesConfig() {
  const { baseProps, styles } = useStoreLocationCardConfig();
  return { baseProps: pickStoreStatusLook(baseProps), styles: pickStoreStatusMessageStyles(styles) };
}
