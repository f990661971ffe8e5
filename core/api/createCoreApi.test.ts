import '../../testing/asZAQ';
import { phone } from '@corvane/platform/testing';
import { DateTime } from 'luxon';
import { fiServAddCardPayload } from '../domain/constants/paymentForms';
import { EMfaCodeSendAs } from '../domain/enums/account';
import { SodiumWarningAreaEnum } from '../domain/enums/menu';
import { EOrderOption } from '../domain/enums/orders';
import { AccountType, EPaymentType } from '../domain/enums/payments';
import { CustomerSegmentationGroup, Section } from '../domain/enums/pricing';
import { coreSelect } from '../select/coreSelect';
import { anOrderBody, type Visit, visitSandbox } from '../testing/visitSandbox';

// Calls each endpoint once, in the order of a customer's day. The sandbox must accept all of them.

const locationId = '2001';
const PRODUCT = 'fudge-brownie';
const PICKUP = { locationId, fulfillmentType: EOrderOption.PICKUP };

async function startUp({ run, endpoints: e, signIn }: Visit) {
  await run(e.getAppVersion.initiate({ platform: 'android', version: '5.0.0' }));
  await run(e.getAssembledData.initiate({ isLoggedIn: false }));
  await run(e.getAlertBanner.initiate());
  await run(e.getPromotionBanner.initiate());
  await run(e.getGuestRewards.initiate());
  await signIn();
  await run(e.checkAuth.initiate());
  await run(e.getUserInfo.initiate());
}

async function findRestaurant({ run, endpoints: e }: Visit) {
  const { predictions = [] } = await run(e.getSearchedPlaceSuggestions.initiate('77 W Madison'));
  const place = await run(e.getPlaceLocationDetails.initiate({ placeId: predictions[0]?.place_id ?? '' }));
  const { placeId, city, state, zipCode } = place;
  const address = { addressLine1: `${place.streetNumber} ${place.street}`, city, state, zipCode };
  await run(e.validateDeliveryLocationDetails.initiate({ placeId, address }));
  await run(e.validateZipcodeWithGoogleApi.initiate({ zipCode, countryCode: 'US' }));
  await run(e.getPlaceLocation.initiate({ address: city }));
  await run(e.getStoreList.initiate({ lat: 41.8837, long: -87.6324 }));
  await run(e.getStoresNearby.initiate({ lat: 41.8837, long: -87.6324 }));
  await run(e.getViewMoreStoreList.initiate({ lat: 41.8837, long: -87.6324, page: 1 }));
  await run(e.getSearchLocation.initiate({ body: { query: { locationId: [locationId] }, page: 0, size: 1 } }));
  await run(e.getStoreLocationServiceDetail.initiate());
  await run(e.getLocationPromoInfo.initiate());
  await run(e.getLocalTapList.initiate({ locationId }));
  await run(e.getUserStoreTapList.initiate({ locationId }));
  await run(e.getSodiumWarning.initiate({ area: SodiumWarningAreaEnum.NYC }));
}

async function browse({ run, endpoints: e, enter }: Visit) {
  await enter(locationId);
  await run(e.getMenu.initiate({ locationId }));
  await run(e.getMenuImages.initiate(undefined));
  await run(e.getUnavailableMenuItems.initiate({ locationId }));
  await run(e.refreshMenu.initiate({ locationId }));

  await run(e.saveFavoriteLocation.initiate({ location: { id: locationId } }));
  expect((await run(e.getFavoriteLocation.initiate())).locations).toContainEqual(
    expect.objectContaining({ id: locationId }),
  );
  await run(e.removeFavoriteLocation.initiate({ location: { id: locationId } }));
  const { favItemUuid = '' } = await run(
    e.saveFavoriteItem.initiate({ productId: PRODUCT, quantity: 1, favHashCode: 'hash' }),
  );
  expect(await run(e.getFavoriteItems.initiate())).toContainEqual(expect.objectContaining({ favItemUuid }));
  await run(e.removeFavoriteItem.initiate({ favItemUuid }));
}

async function editProfile({ run, endpoints: e, sandbox }: Visit) {
  const phoneNumber = { countryCode: '1', number: '7735550199' };
  const customer = { firstName: 'Alex', lastName: 'Rivera', email: 'alex@example.com' };
  await run(e.postNameProfanityValidation.initiate('Alex'));
  await run(e.postValidatePhone.initiate({ phoneNumber: phoneNumber.number, countryCode: '1' }));
  await run(e.mfaSendOtp.initiate({ customer, phoneNumber, type: EMfaCodeSendAs.SMS }));
  await run(
    e.mfaVerifyOtp.initiate({ payload: { phoneNumber, otp: sandbox.oneTimeCodes.sentTo(phoneNumber.number) ?? '' } }),
  );
  await run(e.updateUserInfo.initiate({ payload: { phone: phoneNumber.number } }));
  await run(e.uploadProfileAvatar.initiate({ payload: { uri: sandbox.catalog.picture('icon', '🍔') } }));
  await run(e.removeUserAvatar.initiate());
  const survey = await run(e.getMyTeamsSurvey.initiate());
  await run(e.putMyTeamsSurvey.initiate({ added: survey?.replies ?? [], removed: [] }));
  await run(e.resetPassword.initiate(customer));
}

async function earnAndSpendPoints({ run, endpoints: e }: Visit) {
  await run(e.getUserRewardsPoints.initiate());
  await run(e.getUserRewardsLoyaltyProfile.initiate());
  await run(e.getEarnPoints.initiate());
  await run(e.getUserRewardsPointsActivity.initiate({ fromDate: '2020-01-01' }));
  await run(e.userCheckIn.initiate({}));
  const twoDaysAgo = DateTime.now().minus({ days: 2 }).toFormat('yyMMdd');
  await run(e.postReceiptClaimNumber.initiate({ claimNumber: `${locationId}-${twoDaysAgo}-1-90000` }));

  const rewardCode = (await run(e.getRewardsCatalog.initiate(undefined)))[0]?.certificates[0]?.code ?? '';
  const buy = async () =>
    (await run(e.purchaseCertificate.initiate({ payload: { rewardCode } }))).rewardsCertificates[0]?.certificates[0]
      ?.certificateNumber ?? '';
  await run(e.returnCertificateForRewards.initiate({ payload: { rewardCode: await buy() } }));
  await run(e.returnCertificate.initiate(await buy()));

  const { id = '', code, userOfferId = '' } = (await run(e.getUserRewards.initiate()))?.offers?.[0] ?? {};
  await run(e.patchActivateOffer.initiate({ offerId: id, code }));
  await run(e.getOfferQrCode.initiate({ offerCode: userOfferId }));
}

async function keepCards({ run, endpoints: e, sandbox }: Visit) {
  const accountType = AccountType.CARD;
  await run(e.addFPCardInitialization.initiate(fiServAddCardPayload));
  await run(e.addFiServCardInitialization.initiate());
  const { sessionKey, paymentKeys } = sandbox.gateway.enterCard('378282246310005');
  const card = { nickname: 'Travel', preferred: false, cardType: 'AMEX', nameOnCard: 'Alex', postalCode: '60614' };
  const { token: cardToken } = await run(
    e.addCard.initiate({ payload: { ...card, sessionKey, paymentKey: paymentKeys[0] } }),
  );
  await run(e.getUserPaymentCards.initiate());
  await run(e.editUserPaymentCard.initiate({ cardToken, accountType, cardName: 'Trips' }));
  await run(e.makeDefaultUserPaymentCard.initiate({ cardToken }));
  await run(e.removeUserPaymentCard.initiate({ cardToken, accountType }));

  const giftCard = { number: '6006490000000005', pin: '12341234' };
  await run(e.postRetrieveGiftCardPrepaidBalance.initiate(giftCard));
  await run(e.addCardFiServ.initiate({ payload: { account: { accountType: AccountType.GIFT_CARD, giftCard } } }));
  const payments = [{ paymentType: EPaymentType.WALLET, cardToken: 'card-work', amount: 10 }];
  await run(
    e.reloadGiftCard.initiate({
      customerId: '',
      'corv-channel': 'MOBAND',
      payments,
      giftCard: { number: giftCard.number },
      purchaseInfo: {},
      shownBalance: 5,
    }),
  );
}

async function fillBag({ run, endpoints: e, addLine, getState }: Visit) {
  addLine(PRODUCT);
  const body = {
    customerSegmentationGroup: CustomerSegmentationGroup.PC,
    section: Section.Cart,
    items: [PRODUCT],
    numberOfRecomendations: 3,
  };
  await run(e.getRecommendation.initiate({ locationId, body }));
  const promo = {
    promocode: 'save10',
    customerTimezone: 'America/Chicago',
    deviceInfo: { deviceId: 'test-device' },
    location: { id: locationId },
  };
  await run(e.applyPromoCode.initiate({ ...promo, newOMSMigrationFlagEnabled: true }));
  await run(e.removePromoCode.initiate(promo));

  const lines = getState().bag.items;
  const order = {
    subTotal: '0.00',
    items: lines.map(({ categoryValidity, ...line }) => line),
    fulfillment: { locationId, pickupDateAndTime: new Date().toISOString() },
  };
  await run(
    e.getRewardsDiscount.initiate({ body: { offers: [], order }, mergedEqualBagItems: lines, allBagItems: lines }),
  );
  await run(e.getTimeSlots.initiate(PICKUP));
  await run(e.getNextAvailableTimeSlot.initiate(PICKUP));
}

async function payAndFollowOrder({ run, endpoints: e, sandbox, getState }: Visit) {
  const { idempotentId, total } = await run(
    e.postTally.initiate({ timeSlotsEnabled: true, nextAvailableTimeslotEnabled: true }),
  );
  const { fulfillmentType } = PICKUP;
  await run(e.FPPaymentInitialization.initiate(fiServAddCardPayload));
  await run(e.fiServPaymentInitialization.initiate());
  await run(e.addGiftCardInitialization.initiate({ storeId: locationId, fulfillmentType, idempotentId }));
  const { sessionKey, paymentKeys, maskedCardNumber } = sandbox.gateway.enterCard('6006490000000100');
  const retrieveBalanceRequest = { locationId, body: { sessionKey, paymentKey: paymentKeys[0], fulfillmentType } };
  await run(e.postRetrieveGiftCardBalance.initiate({ retrieveBalanceRequest, maskedCardNumber }));
  expect(
    await run(e.rereadGiftCardBalance.initiate({ maskedCardNumber, sessionKey, paymentKeys, balanceValue: 5 })),
  ).toBe(100);
  const { tally } = coreSelect.order.priceStoreAndCustomer(getState());
  const walletPayment = { paymentData: {}, totalAmount: total, tally, timestamp: 1 };
  await run(e.nativePaymentFiServ.initiate(walletPayment));
  const { paymentType, paymentKeys: keys } = await run(e.nativePaymentFP.initiate(walletPayment));

  const body = anOrderBody(getState(), [{ type: paymentType, details: { keys, amount: total } }]);
  const basis = coreSelect.order.priceStoreAndCustomer(getState());
  const { orderId } = await run(e.postOrder.initiate({ body, basis, nextAvailableTimeslotEnabled: true }));
  await run(e.checkPendingOrder.initiate({ orderData: body.orderData, tally: basis.tally, known: {} }));
  await run(
    e.checkPostOrderStatus.initiate({
      correlationId: idempotentId,
      body: { lastName: 'Rivera', phoneNumber: '3125550142' },
    }),
  );
  await run(e.getOrders.initiate());
  await run(e.loadMoreOrders.initiate());
  await run(e.getOrderInfo.initiate({ orderId }));
  await run(e.postOrderCheckIn.initiate({ orderId, stallNumber: 3, timestamp: new Date().toISOString() }));
  await run(e.cancelOrder.initiate({ orderId }));
}

async function leave({ run, endpoints: e, signIn }: Visit) {
  await run(e.logout.initiate());
  await signIn();
  await run(e.deleteAccount.initiate());
}

test('every endpoint can be called against the sandbox', async () => {
  const visit = await visitSandbox();
  const { actions, endpoints, queryApi, sandbox } = visit;
  phone.permissions.location = 'granted';

  for (const step of [
    startUp,
    findRestaurant,
    browse,
    editProfile,
    earnAndSpendPoints,
    keepCards,
    fillBag,
    payAndFollowOrder,
    leave,
  ]) {
    await step(visit);
    await visit.settled();
  }

  const neverFulfilled = Object.values(endpoints).filter(({ matchFulfilled }) => !actions.some(matchFulfilled));
  expect(neverFulfilled.map(({ name }) => name)).toEqual([]);
  expect(sandbox.requests().filter(({ refusal }) => refusal)).toEqual([]);
  expect(Object.keys(endpoints)).toHaveLength(92);
  expect(queryApi.hooks).toMatchObject({
    useFPPaymentInitializationMutation: expect.any(Function),
    useLazyRefreshMenuQuery: expect.any(Function),
  });
});
