import { ASAP } from '../domain/constants/fulfillment';
import { rememberSeenPrice } from '../rules/bag/unannouncedTotal';
import { isRecord } from '../rules/values/isRecord';
import type { RootState } from './RootState';
import type { TallyState } from './state/tally';

/**
 * Returns the parts of the order that a sign-out deletes, such as the tip and the offers. The dishes and the restaurant
 * aren't among them, because they stay.
 */
const choicesOf = ({ bag, checkout, payment, userData }: RootState) => ({
  bag: {
    appliedDiscounts: bag.appliedDiscounts,
    appliedPromoCode: bag.appliedPromoCode,
    discount: bag.discount,
    checkout: bag.checkout,
  },
  checkout: {
    fulfillmentTime: checkout.fulfillmentTime,
    selectedOptionForPickUp: checkout.selectedOptionForPickUp,
    selectedOptionForDelivery: checkout.selectedOptionForDelivery,
    tips: checkout.tips,
  },
  deliveryAddress: userData.deliveryAddress,
  optPayInStore: userData.optPayInStore,
  chosenCard: payment.chosenCard,
});

/**
 * What a customer had chosen for the order when the back end ended the session. Kept only in memory, until the next
 * sign-in.
 */
export type SuspendedOrder = ReturnType<typeof choicesOf> & {
  customerId: string;
  storeId?: string;
  lineIds: number[];
  tally: TallyState;
  hadGiftCards: boolean;
};

/** True if the value contains a choice. Each visit to checkout leaves empty strings and records, which don't count. */
const containsChoice = (value: unknown): boolean =>
  isRecord(value) ? Object.values(value).some(containsChoice) : !!value && value !== ASAP;

/** Returns the choices to keep after the session has ended. `undefined` if the customer has made none. */
export function createSuspendedOrder(state: RootState): SuspendedOrder | undefined {
  const { customerId } = state.userData.userDetails;
  const choices = choicesOf(state);
  const hadGiftCards = state.payment.giftCardData.giftCards.length > 0;
  // Ignore the discount, because it is calculated from the offers and dishes.
  const hasChoice = containsChoice({ ...choices, bag: { ...choices.bag, discount: undefined }, hadGiftCards });
  if (!customerId || !hasChoice) return undefined;
  const lineIds = state.bag.items.map(({ lineItemId }) => lineItemId);
  const tally = { original: state.tally.original, ...rememberSeenPrice(state.tally) };
  return { ...choices, customerId, storeId: state.userData.store?.storeId, lineIds, tally, hadGiftCards };
}

/**
 * True if the suspended order's dishes are still in the bag, at the same restaurant. In the meantime, the order may
 * have been placed, or the customer may have started another one.
 */
export function isOrderStillInBag({ bag, userData }: RootState, { storeId, lineIds }: SuspendedOrder): boolean {
  const isInBag = (id: number) => bag.items.some(({ lineItemId }) => lineItemId === id);
  return userData.store?.storeId === storeId && (lineIds.length === 0 || lineIds.some(isInBag));
}
