import type { ReactNode } from 'react';
import type { ButtonComponent } from '../buttons/OverridableButton';
import type { AnyStyle, StyleMap } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import type { TypographyComponent } from '../typography/OverridableTypography';
import type { StoreLocationCardSlot } from './storeLocationCardStyles';

export interface StoreStatusTexts {
  storeStatus?: string;
  /** Such as "Closed". Not shown, but decides the color of `storeStatus`. */
  storeStatusMessage?: string;
  showInformativeImage?: boolean;
}

export interface StoreStatusLook {
  /** By these texts, the card recognizes a closed restaurant or unknown hours. `CLOSING_SOON` has no effect. */
  statusMessages?: { CLOSED_NOW: string; STORE_HOURS_UNAVAILABLE: string; CLOSING_SOON?: string };
  /** Despite its name, the color of the status text if the restaurant is closed or its hours are unknown. */
  closedNowIconColor?: ColorToken;
  /** Also the color of the status text while the restaurant is open. */
  notClosedNowIconColor?: ColorToken;
  /** Has no effect. */
  closingSoonIconColor?: ColorToken;
  /** Has no effect. */
  notClosingSoonIconColor?: ColorToken;
}

/** Also has the state of the order that the card belongs to, if any. */
export interface StoreCardStatus extends StoreStatusTexts {
  orderFulfilled?: boolean;
  orderCancelled?: boolean;
  /** Only "fulfilled" and "cancelled" have styles of their own. */
  containerType?: string;
  /** Renders the card's `caption`. */
  titleComponent?: TypographyComponent;
}

/** Only passed on to `storeStatusConsumer`. */
interface StoreStatusSubject {
  storeId?: string | null;
  store?: object | null;
  orderStatus?: string | null;
}

/** Like the `Consumer` of a React context, the component must return `children(status)`. */
export interface StoreStatusConsumerProps extends StoreStatusSubject {
  children: (status: StoreCardStatus) => ReactNode;
}

export interface StoreLocationCardProps extends StoreStatusLook, StoreStatusSubject {
  caption?: string;
  storeName?: string;
  /** Without this function, the restaurant's name isn't a link. */
  onPressStoreTitle?: () => void;
  storeAddress?: string;
  referencePoint?: string;
  addressStyles?: AnyStyle;
  /** In any format. The card shows a US number as "(303) 555-0142". */
  storePhoneNumber?: string | null;
  callStoreA11yLabel?: string;
  phoneIconColor?: ColorToken;
  /** The text of the link that calls `onPressLink`. The card of a fulfilled order has none. */
  linkText?: string;
  onPressLink?: () => void;
  linkButtonComponent?: ButtonComponent;
  /** For the phone number on the card of a cancelled order. */
  phoneButtonComponent?: ButtonComponent;
  /** Despite its name, shows the opening status on any day, unless `shouldHideStoreStatus` is true. */
  temporaryHoursEnabled?: boolean;
  shouldHideStoreStatus?: boolean;
  /** Finds out the status of the restaurant and of the order, and calls `children` with it. */
  // Keep the method syntax. TypeScript would reject components with a more specific `store`.
  storeStatusConsumer?(props: StoreStatusConsumerProps): ReactNode;
  /** Such as "Drive-Thru". Only shown for a cancelled order. */
  pickupOption?: { title?: string; image?: { url?: string } };
  style?: AnyStyle;
  styles?: StyleMap<StoreLocationCardSlot>;
}
