import { ASAP } from '../domain/constants/fulfillment';
import { getSeenPriceState } from '../rules/bag/unannouncedTotal';
import { isRecord } from '../rules/values/isRecord';
import type { RootState } from './RootState';
import type { TallyState } from './state/tally';

/** Without the dishes, because a sign-out doesn't delete them. */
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
  lastDeliveryAddress: userData.lastDeliveryAddress,
  optPayInStore: userData.optPayInStore,
  chosenCard: payment.chosenCard,
});

/** What a customer had chosen when the session ended. Kept only in memory, until the next sign-in. */
export type SuspendedOrder = ReturnType<typeof choicesOf> & {
  customerId: string;
  storeId?: string;
  lineIds: number[];
  tally: TallyState;
  hadGiftCards: boolean;
};

/** Ignores empty values and `ASAP`, because the state contains them even without a choice. */
const containsChoice = (value: unknown): boolean =>
  isRecord(value) ? Object.values(value).some(containsChoice) : !!value && value !== ASAP;

/** Copies choices such as the tip. Returns `undefined` if there is nothing to restore. */
export function createSuspendedOrder(state: RootState): SuspendedOrder | undefined {
  const { customerId } = state.userData.userDetails;
  const choices = choicesOf(state);
  const hadGiftCards = state.payment.giftCardData.giftCards.length > 0;
  // The customer hasn't chosen the discount, and this order doesn't use the last delivery address.
  const bag = { ...choices.bag, discount: undefined };
  const hasChoice = containsChoice({ ...choices, bag, lastDeliveryAddress: undefined, hadGiftCards });
  if (!customerId || !hasChoice) return undefined;
  const lineIds = state.bag.items.map(({ lineItemId }) => lineItemId);
  const tally = { original: state.tally.original, ...getSeenPriceState(state.tally) };
  return { ...choices, customerId, storeId: state.userData.store?.storeId, lineIds, tally, hadGiftCards };
}

/** Compares the restaurant. Unless the bag was empty, it must also still contain at least one of the lines. */
export function isOrderStillInBag({ bag, userData }: RootState, { storeId, lineIds }: SuspendedOrder): boolean {
  const isInBag = (id: number) => bag.items.some(({ lineItemId }) => lineItemId === id);
  const isSameStore = userData.store?.storeId === storeId;
  const wasBagEmpty = lineIds.length === 0;
  return isSameStore && (wasBagEmpty || lineIds.some(isInBag));
}
