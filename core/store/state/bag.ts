import { type ContactDetails, mapContactFields } from '../../domain/constants/contactFields';
import type { BagLine } from '../../domain/records/bagLine';
import type { MenuProducts } from '../../domain/records/menu';
import type { AppliedOffer, BagDiscount, Offer } from '../../domain/records/offer';

/** What the customer types and ticks at checkout. */
export type CheckoutInputs = ContactDetails & {
  /** The customer wants e-mails. */
  signup: boolean;
  /** For the driver. */
  instructions?: string;
};

export type BagState = {
  /** Lines marked for removal stay here until they are dropped. */
  items: BagLine[];
  /** Lines that can't be had, for brands whose bag lists them apart. All present brands show them among `items`. */
  unavailableItems: BagLine[];
  unavailableBagProducts: MenuProducts;
  itemsIdsToRemove: number[];
  /** The highest in the order that was sent last. New lines are numbered on from it, so that none is taken for an ordered one. */
  lastSentLineId?: number;
  checkout: CheckoutInputs;
  appliedDiscounts: AppliedOffer[];
  discount: BagDiscount;
  /**
   * `isOfGuest` marks one that the customer typed before signing in. The back end has to be asked for it again. `isSent`
   * marks one that an order went out with: not every code has a discount by which the order would name it. `deviceId` is
   * the one that the code was sent with.
   */
  appliedPromoCode?: Offer & { isOfGuest?: boolean; isSent?: boolean; deviceId?: string };
  shouldSort: boolean;
  /** The back end has ended the session of whoever was ordering this, and what becomes of their choices is still open. */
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
 * A promo code that waits for the next sign-in, but no longer than the bag would. If the back end has ended the session of
 * the one who wanted it, `customerId` says who that is, and nobody else gets it.
 */
export type DeferredPromoCodeState = { code?: string; customerId?: string };

export const deferredPromoCodeInitialState: DeferredPromoCodeState = {};
