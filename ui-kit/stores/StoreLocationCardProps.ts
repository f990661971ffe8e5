import type { ReactNode } from 'react';
import type { ButtonComponent } from '../buttons/OverridableButton';
import type { AnyStyle, StyleMap } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import type { TypographyComponent } from '../typography/OverridableTypography';
import type { StoreLocationCardSlot } from './storeLocationCardStyles';

export interface StoreStatusTexts {
  storeStatus?: string;
  /** The short form of the status, by which a closed store is told. */
  storeStatusMessage?: string;
  /** Draws a clock before the status. */
  showInformativeImage?: boolean;
}

export interface StoreStatusLook {
  statusMessages?: { CLOSED_NOW: string; STORE_HOURS_UNAVAILABLE: string; CLOSING_SOON?: string };
  closedNowIconColor?: ColorToken;
  notClosedNowIconColor?: ColorToken;
  /** Nothing is drawn with the two closing-soon colours. */
  closingSoonIconColor?: ColorToken;
  notClosingSoonIconColor?: ColorToken;
}

export interface StoreCardStatus extends StoreStatusTexts {
  orderFulfilled?: boolean;
  orderCancelled?: boolean;
  /** "fulfilled" and "cancelled" have a look of their own. */
  containerType?: string;
  /** Draws the caption. */
  titleComponent?: TypographyComponent;
}

/** What the card hands on to its status source unread. */
interface StoreStatusSubject {
  storeId?: string | null;
  store?: object | null;
  orderStatus?: string | null;
}

export interface StoreStatusSourceProps extends StoreStatusSubject {
  children: (status: StoreCardStatus) => ReactNode;
}

export interface StoreLocationCardProps extends StoreStatusLook, StoreStatusSubject {
  caption?: string;
  storeName?: string;
  /** Makes the name a link. */
  onPressStoreTitle?: () => void;
  storeAddress?: string;
  referencePoint?: string;
  addressStyles?: AnyStyle;
  /** In any format. */
  storePhoneNumber?: string | null;
  callStoreA11yLabel?: string;
  phoneIconColor?: ColorToken;
  /** A fulfilled order has no link. */
  linkText?: string;
  onPressLink?: () => void;
  linkButtonComponent?: ButtonComponent;
  /** Draws the phone number of a cancelled order. */
  phoneButtonComponent?: ButtonComponent;
  /** Shows the status line. */
  temporaryHoursEnabled?: boolean;
  shouldHideStoreStatus?: boolean;
  /** The component that works the status out. As a method it may narrow `store` to the app's own record. */
  storeStatusConsumer?(props: StoreStatusSourceProps): ReactNode;
  /** Shown for a cancelled order. */
  pickupOption?: { title?: string; image?: { url?: string } };
  style?: AnyStyle;
  styles?: StyleMap<StoreLocationCardSlot>;
}
