import { type ContactDetails, mapContactFields } from '../../domain/constants/contactFields';
import type { BagLine } from '../../domain/records/bagLine';
import type { MenuProducts } from '../../domain/records/menu';
import type { AppliedOffer, BagDiscount, Offer } from '../../domain/records/offer';

export type CheckoutInputs = ContactDetails & {
  /** True if the customer has ticked the box for marketing e-mails. */
  signup: boolean;
  /** For the driver. */
  instructions?: string;
};

export type BagState = {
  /** Includes lines that are marked for removal (`itemsIdsToRemove`). */
  items: BagLine[];
  /** Always empty, because all brands keep their unavailable lines in `items`. */
  unavailableItems: BagLine[];
  unavailableBagProducts: MenuProducts;
  itemsIdsToRemove: number[];
  /** In the order that was sent last. New lines get higher ids, so that they stay in the bag after the order. */
  lastSentLineId?: number;
  checkout: CheckoutInputs;
  appliedDiscounts: AppliedOffer[];
  discount: BagDiscount;
  /** `isOfGuest`: from before the sign-in. `isSent`: an order was sent with the code. `deviceId`: to apply it again. */
  appliedPromoCode?: Offer & { isOfGuest?: boolean; isSent?: boolean; deviceId?: string };
  /** Unused. */
  shouldSort: boolean;
  /** True while choices such as the tip are kept only in memory, so that the app can say if a restart deletes them. */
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

/** Applied after the next sign-in. If `customerId` is set, only this customer gets the code. */
export type DeferredPromoCodeState = { code?: string; customerId?: string };

export const deferredPromoCodeInitialState: DeferredPromoCodeState = {};
