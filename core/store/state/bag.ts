import { type ContactDetails, mapContactFields } from '../../domain/constants/contactFields';
import type { BagLine } from '../../domain/records/bagLine';
import type { MenuProducts } from '../../domain/records/menu';
import type { AppliedOffer, BagDiscount, Offer } from '../../domain/records/offer';

/** What the customer types and ticks at checkout. */
export type CheckoutInputs = ContactDetails & {
  /** True if the customer wants to subscribe to e-mails. */
  signup: boolean;
  /** The note for the driver. */
  instructions?: string;
};

export type BagState = {
  /** The lines of the bag. Lines that are marked for removal stay here until they are removed. */
  items: BagLine[];
  /** Unavailable lines, for brands whose bag lists them separately. At present, all brands keep them in `items`. */
  unavailableItems: BagLine[];
  unavailableBagProducts: MenuProducts;
  itemsIdsToRemove: number[];
  /**
   * The highest line id in the latest order. Lines that are added later get higher ids, so that they stay in the bag
   * when the ordered lines are removed.
   */
  lastSentLineId?: number;
  checkout: CheckoutInputs;
  appliedDiscounts: AppliedOffer[];
  discount: BagDiscount;
  /**
   * The promo code that is applied to the bag.
   * - `isOfGuest`: The customer entered it before signing in, so the app must apply it again for the member.
   * - `isSent`: An order was sent with the code. The order's discounts don't always show this, because not every code
   *   has a discount there.
   * - `deviceId`: The device id that was sent with the code.
   */
  appliedPromoCode?: Offer & { isOfGuest?: boolean; isSent?: boolean; deviceId?: string };
  shouldSort: boolean;
  /**
   * True while the choices for this order are kept in memory, because the back end has ended the customer's session.
   * See `SuspendedOrder`. If the app is killed in this time, its next start tells the customer that the choices are
   * lost.
   */
  isLeftOver?: boolean;
};

export const bagInitialState: BagState = {
  items: [],
  unavailableItems: [],
  unavailableBagProducts: {},
  itemsIdsToRemove: [],
  checkout: { ...mapContactFields(() => ''), signup: false },
  appliedDiscounts: [],
  discount: {},
  shouldSort: true,
};

/**
 * A promo code that the app applies after the next sign-in, unless the bag has expired by then. If the back end has
 * ended the customer's session, `customerId` is set, and no other customer gets the code.
 */
export type DeferredPromoCodeState = { code?: string; customerId?: string };

export const deferredPromoCodeInitialState: DeferredPromoCodeState = {};
