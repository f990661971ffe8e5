import { ASAP, initialState, isRecord, readStored } from '@corvane/core';
import type { PersistedState } from 'redux-persist';

/** What an earlier version stored; any section may be missing or of another shape. */
type Stored = Record<string, unknown>;

const recordOr = (value: unknown, fallback: Stored): Stored => (isRecord(value) ? value : fallback);
const userDataOf = (state: Stored) => recordOr(state.userData, initialState.userData);

const withoutStores = (state: Stored): Stored => ({
  ...state,
  userData: { ...userDataOf(state), store: undefined },
  storeData: initialState.storeData,
});

function withRewards(state: Stored, replace: (rewards: unknown) => unknown): Stored {
  const userRewards = recordOr(userDataOf(state).userRewards, {});
  const yourRewards = replace(userRewards.yourRewards);
  return { ...state, userData: { ...userDataOf(state), userRewards: { ...userRewards, yourRewards } } };
}

/** Orders used to stand in the section itself, each under a key of its own. */
function withOrderList(state: Stored): Stored {
  const old = recordOr(state.order, {});
  const orders = [
    ...(Array.isArray(old.orders) ? old.orders : []),
    ...Object.values(old).filter((entry) => isRecord(entry) && entry.orderId),
  ];
  const order = {
    orders,
    totalElements: orders.length,
    page: old.page ?? 0,
    totalPages: old.totalPages || 1,
    checkedInOffline: old.checkedInOffline ?? {},
  };
  return { ...state, order };
}

/** A time used to be stored also when the app had chosen it. */
function withScheduledTimeOnly(state: Stored): Stored {
  const { pickupType, isAsap: _, deliveryAsapTime: __, ...checkout } = recordOr(state.checkout, {});
  const fulfillmentTime = pickupType === 'SCHEDULE_FOR_LATER' ? checkout.fulfillmentTime : ASAP;
  return { ...state, checkout: { ...checkout, fulfillmentTime } };
}

/**
 * Ids used to be stored as numbers, and amounts as texts, if the back end had sent them so. This reads them with today's
 * shapes, not with those of its version: later steps must also accept the present form.
 */
function withAnswersReadAgain(state: Stored): Stored {
  const userData = userDataOf(state);
  const userRewards = recordOr(userData.userRewards, {});
  const order = recordOr(state.order, initialState.order);
  const { appliedPromoCode, ...bag } = recordOr(state.bag, initialState.bag);
  return {
    ...state,
    bag: {
      ...bag,
      // A reorder copied its lines from an answer.
      items: readStored.lines(bag.items),
      unavailableItems: readStored.lines(bag.unavailableItems),
      discount: readStored.discount(bag.discount) ?? {},
      appliedDiscounts: readStored.offers(bag.appliedDiscounts),
      appliedPromoCode: readStored.offers([appliedPromoCode])[0],
    },
    userData: {
      ...userData,
      store: readStored.store(userData.store),
      userRewards: {
        ...userRewards,
        yourRewards: readStored.rewards(userRewards.yourRewards),
        pointsActivity: readStored.pointsActivity(userRewards.pointsActivity),
      },
    },
    order: { ...order, orders: readStored.orders(order.orders) },
  };
}

/** A discount used to lack its subtotal while only the pricing knew the saving. */
function withUnknownSaving(state: Stored): Stored {
  const bag = recordOr(state.bag, initialState.bag);
  const discount = recordOr(bag.discount, {});
  if (discount.discountedPrice === undefined || discount.subTotal !== undefined) return state;
  return { ...state, bag: { ...bag, discount: { ...discount, isSavingUnknown: true } } };
}

/** These used to outlast their order, until the next visit of checkout, and a preset option was stored like a chosen one. */
function withoutCheckoutChoices(state: Stored): Stored {
  const checkout = recordOr(state.checkout, initialState.checkout);
  return {
    ...state,
    checkout: { ...checkout, selectedOptionForPickUp: undefined },
    userData: { ...userDataOf(state), optPayInStore: false },
  };
}

/** That a payment was under way used to stand in two fields, of which a reload had both. */
function withOneFieldForPayment(state: Stored): Stored {
  const { isPaymentUnderWay, isReloadUnderWay, ...order } = recordOr(state.order, initialState.order);
  const payment = isPaymentUnderWay ? 'order' : undefined;
  return { ...state, order: { ...order, paymentUnderWay: isReloadUnderWay ? 'reload' : payment } };
}

/** Step n brings a record up to version n. Add new steps at the end. */
const STEPS: ((state: Stored) => Stored)[] = [
  withoutStores,
  (state) => withRewards(state, () => ({})),
  (state) => withRewards(state, (rewards) => rewards ?? {}),
  withOrderList,
  (state) => ({ ...withoutStores(state), bag: initialState.bag }),
  withScheduledTimeOnly,
  withAnswersReadAgain,
  withUnknownSaving,
  withoutCheckoutChoices,
  withOneFieldForPayment,
];

export const SCHEMA_VERSION = STEPS.length - 1;

export async function migrate(stored: PersistedState): Promise<PersistedState> {
  if (!stored) return undefined;
  const dueSteps = STEPS.slice((stored._persist?.version ?? -1) + 1);
  return { ...dueSteps.reduce<Stored>((state, step) => step(state), stored), _persist: stored._persist };
}
