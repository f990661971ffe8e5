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
   * The short status, such as "Closed". The card doesn't show it, but compares it with `statusMessages` to find out
   * whether the restaurant is closed.
   */
  storeStatusMessage?: string;
  /** Shows a clock icon before the status. */
  showInformativeImage?: boolean;
}

/** The colors of the opening status. To choose one, the card compares the status with `statusMessages`. */
export interface StoreStatusLook {
  statusMessages?: { CLOSED_NOW: string; STORE_HOURS_UNAVAILABLE: string; CLOSING_SOON?: string };
  closedNowIconColor?: ColorToken;
  notClosedNowIconColor?: ColorToken;
  /** The card ignores this color and `notClosingSoonIconColor`. */
  closingSoonIconColor?: ColorToken;
  notClosingSoonIconColor?: ColorToken;
}

/**
 * The restaurant's opening status and the state of the order. `StoreLocationCard` gets them from the component in
 * `storeStatusConsumer`.
 */
export interface StoreCardStatus extends StoreStatusTexts {
  orderFulfilled?: boolean;
  orderCancelled?: boolean;
  /** The state of the order. The card has special styles for "fulfilled" and "cancelled". */
  containerType?: string;
  /** The text component that renders the card's `caption`. */
  titleComponent?: TypographyComponent;
}

/** The card doesn't read these props. It only passes them to the component in `storeStatusConsumer`. */
interface StoreStatusSubject {
  storeId?: string | null;
  store?: object | null;
  orderStatus?: string | null;
}

/**
 * The props of the component in `storeStatusConsumer`. This component must call `children` with the status, and return
 * the result.
 */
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
  /** The button that shows the phone number if the order is cancelled. */
  phoneButtonComponent?: ButtonComponent;
  /** Shows the line with the opening status, unless `shouldHideStoreStatus` is true. */
  temporaryHoursEnabled?: boolean;
  shouldHideStoreStatus?: boolean;
  /**
   * A component that determines the opening status and the order's state, and passes them to `children`. Declared as a
   * method, because TypeScript then also accepts a component that needs a more specific type of `store`.
   */
  storeStatusConsumer?(props: StoreStatusSourceProps): ReactNode;
  /** The pickup option of a cancelled order, such as "Drive-Thru". It isn't shown for other orders. */
  pickupOption?: { title?: string; image?: { url?: string } };
  style?: AnyStyle;
  styles?: StyleMap<StoreLocationCardSlot>;
}
