import {
  EOrderOption,
  isEmptyRecord,
  type ListenerApi,
  type ListenerRegistrar,
  type PricedLine,
  quietly,
  type RootState,
} from '@corvane/core';
import { KETCH_OPTIONS, withConsent } from '../../../analytics/consent';
import {
  ERoktViewName,
  getIsReadyForOverlay,
  getShouldUseRoktForViewName,
  type RoktAttributes,
  roktOverlay,
  setIsReadyForOverlay,
  shouldSaveAttributesOnOrder,
} from '../../../analytics/rokt/roktPlacements';
import {
  clearSavedAttributes,
  getSavedAttributesByOrderId,
  saveAttributesForLaterUseByOrderId,
  toRoktAttributes,
} from '../../../analytics/rokt/savedAttributes';
import { select } from '../../select/select';
import type { Fulfilled } from '../callActions';
import { submissionOf } from './submissionOf';

const TICK_MS = 1000;
const TICKS_BEFORE_CONFIRMATION_OFFER = 10;

/** Waits for the order details screen, or until the ticks run out. */
function showWhenReady(attributes: RoktAttributes, placement: ERoktViewName, ticks = Number.POSITIVE_INFINITY) {
  let ticksLeft = ticks;
  const timer = setInterval(() => {
    ticksLeft -= 1;
    if (!getIsReadyForOverlay() && ticksLeft > 0) return;
    clearInterval(timer);
    setIsReadyForOverlay(false);
    void roktOverlay(attributes, placement);
  }, TICK_MS);
}

const describeLines = (lines?: PricedLine[]) =>
  JSON.stringify(
    lines?.map(({ description, quantity, price }) => toRoktAttributes({ productName: description, quantity, price })),
  );

const customerTypeOf = (state: RootState) => (select.user.isLoggedIn(state) ? 'loggedin' : 'guest');

function attributesOfSubmission(action: Fulfilled<'postOrder'>, state: RootState): RoktAttributes {
  const { orderData, payments } = action.meta.arg.originalArgs.body;
  const order = action.payload;
  return toRoktAttributes({
    firstname: orderData.firstName,
    lastname: orderData.lastName,
    amount: order.total,
    cartItems: describeLines(submissionOf(action).tallyOriginal?.items),
    confirmationref: order.confirmationNumber,
    customertype: customerTypeOf(state),
    email: orderData.email,
    mobile: orderData.phoneNumber,
    ordertype: orderData.fulfillmentType,
    storeId: orderData.locationId,
    billingzipcode: payments[0]?.details?.billingPostalCode,
    currency: order.currencyCode,
    paymenttype: order.multiplePayments?.[0]?.cardIssuer,
    paymentmethod: order.multiplePayments?.[0]?.paymentType,
  });
}

function attributesOfListedOrder(orderId: string, state: RootState): RoktAttributes {
  const { firstName, lastName, email, phones } = select.user.userDetails(state);
  const order = select.order.byId(orderId)(state);
  return toRoktAttributes({
    firstname: firstName,
    lastname: lastName,
    amount: order?.total,
    cartItems: describeLines(order?.items),
    confirmationref: orderId,
    customertype: customerTypeOf(state),
    email,
    mobile: phones?.[0]?.number ?? '',
    ordertype: EOrderOption.PICKUP,
    storeId: order?.storeData?.storeId,
    billingzipcode: '',
    currency: '',
    paymenttype: '',
    paymentmethod: '',
  });
}

const createPostOrderEffectForRokt =
  () =>
  async (action: Fulfilled<'postOrder'>, { getState }: ListenerApi) => {
    if (!getShouldUseRoktForViewName(ERoktViewName.order_confirmation)) return;
    const attributes = attributesOfSubmission(action, getState());
    showWhenReady(attributes, ERoktViewName.order_confirmation, TICKS_BEFORE_CONFIRMATION_OFFER);

    const { confirmationNumber } = action.payload;
    if (!shouldSaveAttributesOnOrder() || !confirmationNumber) return;
    await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, () =>
      saveAttributesForLaterUseByOrderId(attributes, confirmationNumber),
    );
  };

export const createPostOrderCheckInEffectForRokt =
  () =>
  async ({ payload: { orderId } }: Fulfilled<'postOrderCheckIn'>, { getState }: ListenerApi) => {
    if (!getShouldUseRoktForViewName(ERoktViewName.post_check_in)) return;
    const saved = await getSavedAttributesByOrderId(orderId);
    const attributes = saved && !isEmptyRecord(saved) ? saved : attributesOfListedOrder(orderId, getState());
    showWhenReady(attributes, ERoktViewName.post_check_in);
    await quietly(clearSavedAttributes);
  };

export const addPostOrderForRoktListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({ matcher: endpoints.postOrder.matchFulfilled, effect: createPostOrderEffectForRokt() });
