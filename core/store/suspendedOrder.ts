import { ASAP } from '../domain/constants/fulfillment';
import { rememberSeenPrice } from '../rules/bag/unannouncedTotal';
import { isRecord } from '../rules/values/isRecord';
import type { RootState } from './RootState';
import type { TallyState } from './state/tally';

/**
 * Returns the choices that a sign-out deletes, such as the tip and the offers. It doesn't return the dishes and the
 * restaurant, because they stay.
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

/**
 * Returns what the customer has chosen for the order, to restore it after the next sign-in. `undefined` if there is
 * nothing to restore.
 */
export function createSuspendedOrder(state: RootState): SuspendedOrder | undefined {
  const { customerId } = state.userData.userDetails;
  const choices = choicesOf(state);
  const hadGiftCards = state.payment.giftCardData.giftCards.length > 0;
  // Ignore the discount, because it is calculated. The customer hasn't chosen it.
  const hasChoice = containsChoice({ ...choices, bag: { ...choices.bag, discount: undefined }, hadGiftCards });
  if (!customerId || !hasChoice) return undefined;
  const lineIds = state.bag.items.map(({ lineItemId }) => lineItemId);
  const tally = { original: state.tally.original, ...rememberSeenPrice(state.tally) };
  return { ...choices, customerId, storeId: state.userData.store?.storeId, lineIds, tally, hadGiftCards };
}

/**
 * False if the bag doesn't belong to the suspended order any more: the customer has changed the restaurant, or none of
 * the order's dishes is left. For example, the order may have been placed in the meantime.
 */
export function isOrderStillInBag({ bag, userData }: RootState, { storeId, lineIds }: SuspendedOrder): boolean {
  const isInBag = (id: number) => bag.items.some(({ lineItemId }) => lineItemId === id);
  return userData.store?.storeId === storeId && (lineIds.length === 0 || lineIds.some(isInBag));
}
