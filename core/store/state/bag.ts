import { type ContactDetails, mapContactFields } from '../../domain/constants/contactFields';
import type { BagLine } from '../../domain/records/bagLine';
import type { MenuProducts } from '../../domain/records/menu';
import type { AppliedOffer, BagDiscount, Offer } from '../../domain/records/offer';

/** What the customer types and ticks at checkout. */
export type CheckoutInputs = ContactDetails & {
  /** True if the customer has ticked the box for marketing e-mails at checkout. */
  signup: boolean;
  /** The note for the driver. */
  instructions?: string;
};

export type BagState = {
  /** The lines of the bag, including those that are marked for removal (`itemsIdsToRemove`). */
  items: BagLine[];
  /** Always empty at present, because all brands keep their unavailable lines in `items`. */
  unavailableItems: BagLine[];
  unavailableBagProducts: MenuProducts;
  itemsIdsToRemove: number[];
  /**
   * The highest line id in the order that was sent last. New lines get higher ids, so that they stay in the bag after
   * the order.
   */
  lastSentLineId?: number;
  checkout: CheckoutInputs;
  appliedDiscounts: AppliedOffer[];
  discount: BagDiscount;
  /**
   * The promo code that is applied to the bag.
   *
   * - `isOfGuest`: The code was applied before the sign-in. The next price request applies it again, so that it counts
   *   for the customer's account.
   * - `isSent`: An order was sent with the code. After the back end has confirmed the order, the app removes the code
   *   from the bag.
   * - `deviceId`: The device id from the request that applied the code. Sent again if the app reapplies the code.
   */
  appliedPromoCode?: Offer & { isOfGuest?: boolean; isSent?: boolean; deviceId?: string };
  /** Not used, but kept for the public API: `coreSelect.bag.shouldSort` returns this value. */
  shouldSort: boolean;
  /**
   * True while choices such as the tip are kept in memory, to be restored after a sign-in. If a restart deletes them,
   * this flag lets the app tell the customer.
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
 * A promo code that the app applies after the next sign-in. If `customerId` is set, only this customer gets the code.
 */
export type DeferredPromoCodeState = { code?: string; customerId?: string };

export const deferredPromoCodeInitialState: DeferredPromoCodeState = {};
