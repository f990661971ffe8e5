import type { ReactNode } from 'react';
import type { ButtonComponent } from '../buttons/OverridableButton';
import type { AnyStyle, StyleMap } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import type { TypographyComponent } from '../typography/OverridableTypography';
import type { StoreLocationCardSlot } from './storeLocationCardStyles';

/** The texts of a restaurant's opening status, and whether a clock icon is shown before them. */
export interface StoreStatusTexts {
  storeStatus?: string;
  /** The short status, such as "Closed". It isn't shown, but it affects the color of `storeStatus`. */
  storeStatusMessage?: string;
  /** Shows a clock icon before the status. */
  showInformativeImage?: boolean;
}

/** The colors of a restaurant's opening status, and the texts that decide which color is used. */
export interface StoreStatusLook {
  /** The texts by which the card recognizes a closed restaurant or unknown hours. `CLOSING_SOON` has no effect. */
  statusMessages?: { CLOSED_NOW: string; STORE_HOURS_UNAVAILABLE: string; CLOSING_SOON?: string };
  /**
   * Despite the name, colors the status text, not the clock icon. Used if the restaurant is closed or its hours are
   * unknown.
   */
  closedNowIconColor?: ColorToken;
  /** The color of the clock icon. While the restaurant is open, the status text also has this color. */
  notClosedNowIconColor?: ColorToken;
  /** Has no effect, but is part of the public API of `ui-kit`. */
  closingSoonIconColor?: ColorToken;
  /** Has no effect, but is part of the public API of `ui-kit`. */
  notClosingSoonIconColor?: ColorToken;
}

/**
 * The restaurant's opening status and, if the card belongs to an order, the order's state. Also selects the card's
 * styles.
 */
export interface StoreCardStatus extends StoreStatusTexts {
  orderFulfilled?: boolean;
  orderCancelled?: boolean;
  /**
   * Selects the card's styles. Only "fulfilled" and "cancelled" have their own styles. Other values select the default
   * styles.
   */
  containerType?: string;
  /** The text component that renders the card's `caption`. */
  titleComponent?: TypographyComponent;
}

/** `StoreLocationCard` doesn't use these props itself, but passes them to the `storeStatusConsumer` component. */
interface StoreStatusSubject {
  storeId?: string | null;
  store?: object | null;
  orderStatus?: string | null;
}

/**
 * The props of the component in `storeStatusConsumer`, which finds out the restaurant's and the order's status. Like
 * the `Consumer` of a React context, it must return `children(status)`.
 */
export interface StoreStatusConsumerProps extends StoreStatusSubject {
  children: (status: StoreCardStatus) => ReactNode;
}

/** The props of `StoreLocationCard`, which shows a restaurant or a delivery address. */
export interface StoreLocationCardProps extends StoreStatusLook, StoreStatusSubject {
  caption?: string;
  storeName?: string;
  /** Called when the customer presses the restaurant's name. Without this function, the name isn't a link. */
  onPressStoreTitle?: () => void;
  storeAddress?: string;
  referencePoint?: string;
  addressStyles?: AnyStyle;
  /** The restaurant's phone number, in any format. The card shows a US number as "(303) 555-0142". */
  storePhoneNumber?: string | null;
  callStoreA11yLabel?: string;
  phoneIconColor?: ColorToken;
  /** The text of the link that calls `onPressLink`. The card of a fulfilled order doesn't have this link. */
  linkText?: string;
  onPressLink?: () => void;
  linkButtonComponent?: ButtonComponent;
  /** The button component for the phone number on the card of a cancelled order. It has no effect on other cards. */
  phoneButtonComponent?: ButtonComponent;
  /**
   * Shows the opening status, such as "Closed", unless `shouldHideStoreStatus` is true. Despite the name, it isn't only
   * for temporary hours.
   */
  temporaryHoursEnabled?: boolean;
  shouldHideStoreStatus?: boolean;
  /** A component that finds out the status of the restaurant and of the order, and calls `children` with the result. */
  // Keep the method syntax. With `storeStatusConsumer?: (props) => …`, TypeScript rejects components with a more
  // specific `store` type.
  storeStatusConsumer?(props: StoreStatusConsumerProps): ReactNode;
  /** The pickup option of a cancelled order, such as "Drive-Thru". It isn't shown for other orders. */
  pickupOption?: { title?: string; image?: { url?: string } };
  style?: AnyStyle;
  styles?: StyleMap<StoreLocationCardSlot>;
}
