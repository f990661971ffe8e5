import { ASAP } from '../domain/constants/fulfillment';
import { rememberSeenPrice } from '../rules/bag/unannouncedTotal';
import { isRecord } from '../rules/values/isRecord';
import type { RootState } from './RootState';
import type { TallyState } from './state/tally';

/** What a sign-out takes from the order: all but its dishes and its restaurant. */
const choicesIn = ({ bag, checkout, payment, userData }: RootState) => ({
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

/** It is never stored, and goes from the end of a session to the sign-in that follows. */
export type SuspendedOrder = ReturnType<typeof choicesIn> & {
  customerId: string;
  storeId?: string;
  lineIds: number[];
  tally: TallyState;
  hadGiftCards: boolean;
};

/** Whether anything of this has been chosen. Each visit of checkout leaves empty texts and records behind. */
const holdsChoice = (value: unknown): boolean =>
  isRecord(value) ? Object.values(value).some(holdsChoice) : !!value && value !== ASAP;

/** The order of a customer whose session has ended, unless a sign-out takes nothing from it. */
export function createSuspendedOrder(state: RootState): SuspendedOrder | undefined {
  const { customerId } = state.userData.userDetails;
  const choices = choicesIn(state);
  const hadGiftCards = state.payment.giftCardData.giftCards.length > 0;
  // The discount follows from the others, and from the dishes.
  const hasChoice = holdsChoice({ ...choices, bag: { ...choices.bag, discount: undefined }, hadGiftCards });
  if (!customerId || !hasChoice) return undefined;
  const lineIds = state.bag.items.map(({ lineItemId }) => lineItemId);
  const tally = { original: state.tally.original, ...rememberSeenPrice(state.tally) };
  return { ...choices, customerId, storeId: state.userData.store?.storeId, lineIds, tally, hadGiftCards };
}

/** Whether the order still lies there without its choices. It may have been placed, or begun anew at another restaurant. */
export function isOrderStillInBag({ bag, userData }: RootState, { storeId, lineIds }: SuspendedOrder): boolean {
  const isInBag = (id: number) => bag.items.some(({ lineItemId }) => lineItemId === id);
  return userData.store?.storeId === storeId && (lineIds.length === 0 || lineIds.some(isInBag));
}
