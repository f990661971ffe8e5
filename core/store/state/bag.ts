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
  /** The lines of the bag, including those that are marked for removal (`itemsIdsToRemove`). */
  items: BagLine[];
  /** Always empty at present, because all brands keep their unavailable lines in `items`. */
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
   * - `isOfGuest`: The customer has entered it as a guest. After the sign-in, the app must apply it again.
   * - `isSent`: An order was sent with the code. So the code is removed when the order is placed, even if the order's
   *   discounts don't contain it.
   * - `deviceId`: The device id that was sent with the code.
   */
  appliedPromoCode?: Offer & { isOfGuest?: boolean; isSent?: boolean; deviceId?: string };
  shouldSort: boolean;
  /**
   * True if the back end has ended the customer's session, and the app keeps their choices for the order in memory
   * until the next sign-in (`SuspendedOrder`). If the app is killed before that, its next start tells the customer that
   * the choices are lost.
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
