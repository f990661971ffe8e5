import type { ReactNode } from 'react';
import type { ButtonComponent } from '../buttons/OverridableButton';
import type { AnyStyle, StyleMap } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import type { TypographyComponent } from '../typography/OverridableTypography';
import type { StoreLocationCardSlot } from './storeLocationCardStyles';

/** The texts of the line with the opening status. */
export interface StoreStatusTexts {
  storeStatus?: string;
  /**
   * The short status, such as "Closed". The card compares it with `statusMessages` to find out whether the restaurant
   * is closed.
   */
  storeStatusMessage?: string;
  /** Shows a clock icon before the status. */
  showInformativeImage?: boolean;
}

/**
 * The colors of the line with the opening status. `statusMessages` has the texts by which the card recognises that a
 * restaurant is closed.
 */
export interface StoreStatusLook {
  statusMessages?: { CLOSED_NOW: string; STORE_HOURS_UNAVAILABLE: string; CLOSING_SOON?: string };
  closedNowIconColor?: ColorToken;
  notClosedNowIconColor?: ColorToken;
  /** Not used, and neither is `notClosingSoonIconColor`. */
  closingSoonIconColor?: ColorToken;
  notClosingSoonIconColor?: ColorToken;
}

/** The status of the restaurant and the order, which `storeStatusConsumer` determines. */
export interface StoreCardStatus extends StoreStatusTexts {
  orderFulfilled?: boolean;
  orderCancelled?: boolean;
  /** The state of the order. "fulfilled" and "cancelled" have their own styles. */
  containerType?: string;
  /** The text component that renders the card's `caption`. */
  titleComponent?: TypographyComponent;
}

/** What the card passes on to `storeStatusConsumer` without reading it. */
interface StoreStatusSubject {
  storeId?: string | null;
  store?: object | null;
  orderStatus?: string | null;
}

/** The props of `storeStatusConsumer`. It calls `children` with the status. */
export interface StoreStatusSourceProps extends StoreStatusSubject {
  children: (status: StoreCardStatus) => ReactNode;
}

export interface StoreLocationCardProps extends StoreStatusLook, StoreStatusSubject {
  caption?: string;
  storeName?: string;
  /** Called when the name is pressed. With this, the name is a link. */
  onPressStoreTitle?: () => void;
  storeAddress?: string;
  referencePoint?: string;
  addressStyles?: AnyStyle;
  /** The phone number in any format. */
  storePhoneNumber?: string | null;
  callStoreA11yLabel?: string;
  phoneIconColor?: ColorToken;
  /** The text of the link. It isn't shown for a fulfilled order. */
  linkText?: string;
  onPressLink?: () => void;
  linkButtonComponent?: ButtonComponent;
  /** The button with the phone number, for a cancelled order. */
  phoneButtonComponent?: ButtonComponent;
  /** Shows the line with the opening status, unless `shouldHideStoreStatus` is true. */
  temporaryHoursEnabled?: boolean;
  shouldHideStoreStatus?: boolean;
  /**
   * A component that determines the status and passes it to `children`. Uses method syntax, because TypeScript then
   * also accepts a component with a narrower type for `store`.
   */
  storeStatusConsumer?(props: StoreStatusSourceProps): ReactNode;
  /** How the order was to be picked up. Only shown for a cancelled order. */
  pickupOption?: { title?: string; image?: { url?: string } };
  style?: AnyStyle;
  styles?: StyleMap<StoreLocationCardSlot>;
}
