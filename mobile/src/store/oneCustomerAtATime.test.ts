/*
 * Checks that responses to one customer's calls change nothing for the customer who signs in next.
 * The test calls every endpoint outside a short list of exceptions, holds back all the responses,
 * signs the customer out and another one in, and only then delivers them. State, toasts and
 * callbacks must stay as they were. Calls that outlived the logout are then repeated for both
 * customers and must return equal data, since that alone justifies letting them continue.
 */
import {
  AccountType,
  EMfaCodeSendAs,
  EOrderOption,
  EPaymentType,
  EPhoneCountryCode,
  SodiumWarningAreaEnum,
} from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { BURGER } from '../../testing/checkout';
import { pause } from '../../testing/clock';
import { FIRST_ORDER_ID } from '../../testing/orders';
import { type App, startApp } from '../../testing/startApp';

type Endpoints = App['endpoints'];

/** Not tested here, because these endpoints continue when the customer changes. */
type Apart =
  | 'getAuth'
  | 'checkAuth'
  | 'logout'
  | 'deleteAccount'
  | 'nativePaymentFiServ'
  | 'postOrder'
  | 'checkPostOrderStatus'
  | 'checkPendingOrder';

/**
 * Requires an entry for every endpoint that `Apart` doesn't name. A new endpoint therefore doesn't
 * compile until someone gives it arguments here or lists it as an exception.
 */
type Calls = { [Name in Exclude<keyof Endpoints, Apart>]: Parameters<Endpoints[Name]['initiate']>[0] };

/** Returns arguments for a call of each endpoint. `onHeard` is the callback of endpoints that have one. */
function callsAt(locationId: string, productId: string, picture: string, onHeard: () => void): Calls {
  // These values must bring each call as far as its request. A call that ends earlier, for example
  // because its arguments are refused, gets no held response, and the test reports its name.
  const phoneNumber = { countryCode: EPhoneCountryCode.US, number: '3125550199' };
  const card = { cardToken: 'card-work', accountType: AccountType.CARD };
  const item = { productId, favHashCode: 'late', quantity: 1 };
  const promoCode = { promocode: 'SAVE10', customerTimezone: 'America/Chicago', location: { id: locationId } };
  const walletPayment = { paymentData: {}, totalAmount: 5, tally: {}, timestamp: 1 };
  const giftCard = { number: '6006490000000010', pin: '1234' };
  const times = { locationId, fulfillmentType: EOrderOption.PICKUP };
  const address = { addressLine1: '77 W Madison St', city: 'Chicago', state: 'IL', zipCode: '60602' };
  const center = { lat: 41.88, long: -87.63 };

  return {
    getUserInfo: undefined,
    updateUserInfo: { payload: { firstName: 'Late' } },
    removeUserAvatar: undefined,
    uploadProfileAvatar: { payload: { uri: picture } },
    postNameProfanityValidation: 'Late',
    getMyTeamsSurvey: undefined,
    putMyTeamsSurvey: { added: [], removed: [] },
    getUserStoreTapList: { locationId },
    postValidatePhone: { phoneNumber: phoneNumber.number, countryCode: phoneNumber.countryCode },
    mfaSendOtp: { customer: {}, phoneNumber, type: EMfaCodeSendAs.SMS },
    mfaVerifyOtp: { payload: { phoneNumber, otp: '123456' }, meta: { onSuccess: onHeard } },
    resetPassword: { email: 'alex@example.com' },

    getUserPaymentCards: undefined,
    makeDefaultUserPaymentCard: card,
    editUserPaymentCard: { ...card, cardName: 'Late' },
    removeUserPaymentCard: card,
    fiServPaymentInitialization: undefined,
    FPPaymentInitialization: {},
    addFiServCardInitialization: undefined,
    addFPCardInitialization: {},
    addCard: { payload: { paymentKey: 'late' } },
    addCardFiServ: { payload: { account: { accountType: AccountType.GIFT_CARD, giftCard } } },
    nativePaymentFP: walletPayment,
    addGiftCardInitialization: {
      storeId: locationId,
      fulfillmentType: EOrderOption.PICKUP,
      idempotentId: 'late',
    },
    postRetrieveGiftCardPrepaidBalance: giftCard,
    postRetrieveGiftCardBalance: {
      maskedCardNumber: '10',
      retrieveBalanceRequest: { body: { sessionKey: 'late' }, locationId },
    },
    rereadGiftCardBalance: { maskedCardNumber: '10', balanceValue: 10 },
    reloadGiftCard: {
      giftCard,
      shownBalance: 0,
      payments: [{ paymentType: EPaymentType.CREDIT_CARD, amount: 25 }],
    },

    getUserRewards: undefined,
    patchActivateOffer: { offerId: 'set-price' },
    returnCertificate: 'late',
    getOfferQrCode: { offerCode: 'set-price' },
    getUserRewardsPoints: undefined,
    getUserRewardsLoyaltyProfile: undefined,
    getUserRewardsPointsActivity: { fromDate: '2026-01-01' },
    getRewardsCatalog: { onError: onHeard },
    purchaseCertificate: { payload: { rewardCode: 'late' } },
    returnCertificateForRewards: { payload: { rewardCode: 'late' } },
    userCheckIn: { checkInDate: '2026-06-10' },
    postReceiptClaimNumber: { claimNumber: 'late' },
    getEarnPoints: undefined,
    getGuestRewards: undefined,

    applyPromoCode: promoCode,
    removePromoCode: promoCode,
    getRewardsDiscount: {
      body: {
        offers: [],
        order: {
          subTotal: '5',
          items: [],
          fulfillment: { locationId, pickupDateAndTime: new Date().toISOString() },
        },
      },
      mergedEqualBagItems: [],
      allBagItems: [],
      onError: onHeard,
    },
    postTally: {},
    getRecommendation: {
      locationId,
      body: { customerSegmentationGroup: 'A', items: [productId], section: 'BAG', numberOfRecomendations: 3 } as never,
    },

    getOrders: undefined,
    loadMoreOrders: undefined,
    getOrderInfo: { orderId: FIRST_ORDER_ID },
    cancelOrder: { orderId: FIRST_ORDER_ID },
    postOrderCheckIn: { orderId: FIRST_ORDER_ID, stallNumber: 7, timestamp: new Date().toISOString() },
    getFavoriteItems: undefined,
    saveFavoriteItem: item,
    removeFavoriteItem: { favItemUuid: 'late' },
    getFavoriteLocation: undefined,
    saveFavoriteLocation: { location: { id: locationId } },
    removeFavoriteLocation: { location: { id: locationId } },

    getStoreList: center,
    getStoresNearby: center,
    getViewMoreStoreList: { ...center, page: 2 },
    getStoreDetailsById: { locationId },
    getSearchLocation: { body: { query: { locationId: [locationId] }, page: 0, size: 1 } },
    getLocalTapList: { locationId },
    getTimeSlots: times,
    getNextAvailableTimeSlot: times,
    getSearchedPlaceSuggestions: '77 W Madison',
    getPlaceLocation: { address: '77 W Madison' },
    getPlaceLocationDetails: { latitude: 41.88, longitude: -87.63 },
    validateDeliveryLocationDetails: { placeId: 'late', address },
    validateZipcodeWithGoogleApi: { zipCode: '60602' },

    getMenu: { locationId },
    getMenuData: { locationId },
    getMenuImages: undefined,
    getUnavailableMenuItems: { locationId },
    refreshMenu: { locationId },
    clearCache: { platform: 'android', menu: { loadedAt: new Date().toISOString() } },

    getAppVersion: { version: '5.2.0', platform: 'android' },
    getAssembledData: { locationId, isLoggedIn: true },
    getAlertBanner: undefined,
    getPromotionBanner: undefined,
    getLocationPromoInfo: undefined,
    getStoreLocationServiceDetail: undefined,
    getSodiumWarning: { area: SodiumWarningAreaEnum.NYC },
  };
}

/** Holds the responses to all calls that start before `stop`. `letGo` delivers them. */
function holdAnswers() {
  const { fetch } = globalThis;
  // The real function is only available inside the promise's executor. The executor runs at once,
  // so `letGo` has been replaced by the time it is returned.
  let letGo = () => {};
  const released = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  let isHolding = true;
  globalThis.fetch = async (...args) => {
    // Decided when the call starts, not when its answer arrives. A call from before `stop` thus
    // stays held even if the server answers it afterwards.
    const isHeld = isHolding;
    // The request itself goes out without delay, so the server handles it while the first customer
    // is still signed in. Only the answer waits.
    const answer = await fetch(...args);
    if (isHeld) await released;
    return answer;
  };
  function stop() {
    isHolding = false;
  }
  return { stop, letGo };
}

const { fetch } = globalThis;
// `holdAnswers` replaces the global function and never puts it back. Without this, the wrapper of
// one brand's test would remain for the next one.
afterEach(() => {
  globalThis.fetch = fetch;
});

async function whenServerIsQuiet() {
  // Pauses once before the first check, because calls that were just dispatched may not have sent
  // their request yet and the server would seem quiet too early.
  do await pause();
  while (isResponsePending());
}

const sectionsOf = ({ getState }: App) => {
  // `api` is RTK Query's own cache, whose entries record the progress of each request. It may
  // change when a held call ends, so only the other sections are compared.
  const { api: _requestCache, ...sections } = getState();
  return sections;
};

/**
 * The load time differs with each call and would make equal answers look different. Undefined
 * becomes null first, because `JSON.stringify` would return no text for it and `JSON.parse` would
 * throw. For example, { page: 1, loadedAt: '…' } becomes { page: 1 }.
 */
const withoutTimes = (answer: unknown) =>
  JSON.parse(JSON.stringify(answer ?? null, (name, value) => (name === 'loadedAt' ? undefined : value)));

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: responses to one customer’s calls have no effect for the next customer',
  async (brand) => {
    // `toUpperCase` returns a plain string for the type checker, so the cast names one accepted
    // brand. The value at run time is still the brand being tested.
    const before = ({ orders }: App['sandbox']) => orders.give(brand.toUpperCase() as 'ZAQ', 'alex@example.com', {});
    const app = await startApp({ brand, before, signedIn: true, restaurant: true });
    const { dispatch, endpoints, read, select, settled } = app;
    phone.permissions.location = 'granted';
    app.add(BURGER[brand]);
    await dispatch(endpoints.getOrders.initiate());
    // Everything the setup has started must be finished here, or its responses would be held
    // together with those under test.
    await settled();

    const onHeard = jest.fn();
    const calls = callsAt(read(select.user.storeId), BURGER[brand], app.sandbox.catalog.picture('icon', '🍔'), onHeard);
    const answers = holdAnswers();
    // TypeScript can't match a name from a list to its arguments. So pretend that each name is `getMenu`.
    const ask = (name: string) =>
      dispatch(endpoints[name as 'getMenu'].initiate(calls[name as 'getMenu'], { forceRefetch: true }));
    // Contains the names of the calls that haven't ended. `forceRefetch` matters for this: a query
    // answered from the cache would end without a request and leave nothing to hold.
    const open = new Set(Object.keys(calls));
    // A failed call also resolves, so `then` removes it as well. The removals happen in later
    // callbacks, not while this loop goes through the set.
    for (const name of open) void ask(name).then(() => open.delete(name));
    await whenServerIsQuiet();
    // All calls must still be waiting at this point. Comparing names with an empty list makes a
    // failure show which endpoints ended too early.
    expect(Object.keys(calls).filter((name) => !open.has(name))).toEqual([]);
    // From here on, new calls get their answers, which the logout and the next sign-in need. The
    // earlier answers stay held.
    answers.stop();

    await dispatch(endpoints.logout.initiate()).unwrap();
    await pause();
    // After the pause, the calls that the logout aborted have left the set, so these are the ones
    // that continue. The copy is needed because the set shrinks further when they are aborted
    // next.
    const goOn = [...open];
    const { getRunningQueriesThunk, getRunningMutationsThunk } = app.queryApi.api.util;
    // RTK Query doesn't start a query again while the same one is pending. The next sign-in could
    // then wait for a held answer that is only delivered after it, and the test would hang.
    for (const call of [...dispatch(getRunningQueriesThunk()), ...dispatch(getRunningMutationsThunk())]) call.abort();
    await app.signIn('sam@example.com');
    // Empties the list in place, so that messages from the logout and the sign-in don't count
    // below.
    phone.toasts.splice(0);
    // Has to be taken after the sign-in and before the answers are delivered, so that any
    // difference comes from them.
    const present = sectionsOf(app);

    answers.letGo();
    await whenServerIsQuiet();
    await settled();
    expect(sectionsOf(app)).toEqual(present);
    expect(phone.toasts).toEqual([]);
    // Some calls were given this callback for their success or failure. It belongs to the first
    // customer's pages and mustn't run any more.
    expect(onHeard).not.toHaveBeenCalled();

    // The calls that weren't aborted return the same data for every customer.
    const askAgain = () => Promise.all(goOn.map(async (name) => [name, withoutTimes(await ask(name).unwrap())]));
    // `unwrap` throws if a call fails, so two equal errors can't pass as equal data.
    const answersToSam = await askAgain();
    await dispatch(endpoints.logout.initiate()).unwrap();
    await app.signIn('alex@example.com');
    expect(await askAgain()).toEqual(answersToSam);
  },
);
