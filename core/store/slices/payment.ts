import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { EExtraObjectsCountry, type EPaymentType } from '../../domain/enums/payments';
import type { ApprovedOrder } from '../../domain/records/order';
import type { HostedFormSession } from '../../domain/records/wallet';
import { logoutSuccess, restoreOrderChoices } from '../actions/auth';
import { checkoutClearInputs } from '../actions/bag';
import { orderAboutToBeSent } from '../actions/order';
import { clearNativePaymentData } from '../actions/payments';
import {
  type CardPaymentData,
  initialGiftCardState,
  initialPayAtLocationData,
  type PaymentStage,
  type PaymentState,
  paymentInitialState,
} from '../state/payment';
import { addGiftCardCases } from './giftCards';

const FISERV_EXTRA_OBJECTS = { billingAddress: { country: EExtraObjectsCountry.US } };

function startPaymentForm(card: CardPaymentData, session: HostedFormSession) {
  card.iframeURL = session.iframeURL;
  card.paymentSession = session.sessionKey;
  card.encryptionKey = session.encryptionKey;
  card.apiKey = session.apiKey;
  card.redirectUrl = session.redirectUrl;
  card.accessToken = session.accessToken;
  card.hostedPageUrl = session.hostedPageUrl;
  card.pageId = session.pageId;
  card.fdCustomerId = session.fdCustomerId;
}

function startAddCardForm(card: CardPaymentData, { hostedPageUrl, ...session }: HostedFormSession) {
  card.hostedPageUrl = hostedPageUrl;
  card.addCardInitialization = { ...card.addCardInitialization, ...session };
  card.error = undefined;
}

/** Keeps the chosen card, and a running payment's state, so that no second payment starts. */
const forgetPayment = ({ chosenCard, stage, approvedOrder, reloadedBalance }: PaymentState): PaymentState => ({
  ...paymentInitialState,
  chosenCard,
  stage,
  approvedOrder,
  reloadedBalance,
});

export const createPaymentSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'payment',
    initialState: paymentInitialState,
    reducers: {
      resetPaymentData: forgetPayment,
      deletePaymentSession: (state) => ({ ...forgetPayment(state), giftCardData: state.giftCardData }),
      /** The payload is a copy of the order, because the customer could change the order during the payment. */
      startPayment(state, { payload }: PayloadAction<ApprovedOrder>) {
        state.stage = 'paying';
        state.approvedOrder = payload;
        state.reloadedBalance = undefined;
      },
      setStage(state, { payload }: PayloadAction<PaymentStage | undefined>) {
        state.stage = payload;
        if (!payload) state.approvedOrder = undefined;
      },
      forgetPlacedOrder(state) {
        if (state.stage === 'placed') state.stage = undefined;
      },
      chooseCard(state, { payload }: PayloadAction<string>) {
        state.chosenCard = payload;
      },
      /** Does nothing if the customer has chosen another card since. */
      forgetChosenCard(state, { payload }: PayloadAction<string | undefined>) {
        if (state.chosenCard === payload) state.chosenCard = undefined;
      },
      setPayAtLocation(state, { payload }: PayloadAction<EPaymentType>) {
        state.payAtLocationData = { paymentType: payload };
      },
      clearPayAtLocationData(state) {
        state.payAtLocationData = initialPayAtLocationData;
      },
      updatePaymentDetails({ cardPaymentData }, { payload }: PayloadAction<Partial<CardPaymentData>>) {
        Object.assign(cardPaymentData, payload);
      },
      deleteAddCardSession({ cardPaymentData }) {
        cardPaymentData.addCardInitialization = paymentInitialState.cardPaymentData.addCardInitialization;
        cardPaymentData.error = undefined;
      },
      clearFiServConfig({ cardPaymentData }) {
        cardPaymentData.encryptionKey = '';
        cardPaymentData.apiKey = '';
        cardPaymentData.redirectUrl = '';
        cardPaymentData.accessToken = '';
        cardPaymentData.hostedPageUrl = '';
        cardPaymentData.extraObjects = undefined;
      },
      removeGiftCard({ giftCardData }, { payload }: PayloadAction<string>) {
        giftCardData.giftCards = giftCardData.giftCards.filter((card) => card.maskedCardNumber !== payload);
      },
      clearGiftCardState(state) {
        state.giftCardData = initialGiftCardState;
      },
      clearSentGiftCards({ giftCardData }) {
        giftCardData.giftCards = giftCardData.giftCards.filter(({ isSent }) => !isSent);
      },
    },
    extraReducers(builder) {
      builder
        // Keep a running payment's gift cards, or the customer's other payment method would be charged too much.
        .addCase(logoutSuccess, (state) => ({
          ...forgetPayment(state),
          chosenCard: undefined,
          ...(state.approvedOrder && { giftCardData: state.giftCardData }),
        }))
        .addCase(checkoutClearInputs, (state) => {
          state.chosenCard = undefined;
        })
        .addCase(restoreOrderChoices, (state, { payload }) => {
          state.chosenCard ??= payload.chosenCard;
        })
        .addCase(orderAboutToBeSent, ({ giftCardData }) => {
          for (const card of giftCardData.giftCards) card.isSent = true;
        })
        .addCase(clearNativePaymentData, (state) => {
          state.nativePaymentData = paymentInitialState.nativePaymentData;
          state.nativePaymentDataFiserv = paymentInitialState.nativePaymentDataFiserv;
        })
        .addMatcher(endpoints.FPPaymentInitialization.matchFulfilled, ({ cardPaymentData }, { payload }) => {
          startPaymentForm(cardPaymentData, payload);
        })
        .addMatcher(endpoints.fiServPaymentInitialization.matchFulfilled, ({ cardPaymentData }, { payload }) => {
          startPaymentForm(cardPaymentData, payload);
          cardPaymentData.extraObjects = FISERV_EXTRA_OBJECTS;
        })
        .addMatcher(endpoints.addFPCardInitialization.matchFulfilled, ({ cardPaymentData }, { payload }) => {
          startAddCardForm(cardPaymentData, payload);
        })
        .addMatcher(endpoints.addFiServCardInitialization.matchFulfilled, ({ cardPaymentData }, { payload }) => {
          startAddCardForm(cardPaymentData, payload);
          cardPaymentData.extraObjects = FISERV_EXTRA_OBJECTS;
          cardPaymentData.addCardInitialization.extraObjects = FISERV_EXTRA_OBJECTS;
        })
        .addMatcher(endpoints.addCard.matchRejected, ({ cardPaymentData }, { payload }) => {
          cardPaymentData.error = payload;
        })
        .addMatcher(endpoints.addCardFiServ.matchRejected, ({ cardPaymentData }, { payload }) => {
          if (payload) cardPaymentData.error = payload;
        })
        .addMatcher(endpoints.removeUserPaymentCard.matchFulfilled, (state, { meta }) => {
          if (state.chosenCard === meta.arg.originalArgs.cardToken) state.chosenCard = undefined;
        })
        .addMatcher(endpoints.reloadGiftCard.matchFulfilled, (state, { payload }) => {
          state.reloadedBalance = payload.response.balance.value;
        })
        .addMatcher(endpoints.nativePaymentFP.matchPending, (state) => {
          state.nativePaymentData = paymentInitialState.nativePaymentData;
        })
        .addMatcher(endpoints.nativePaymentFP.matchFulfilled, (state, { payload }) => {
          state.nativePaymentData = payload;
        })
        .addMatcher(endpoints.nativePaymentFiServ.matchPending, (state) => {
          state.nativePaymentDataFiserv = paymentInitialState.nativePaymentDataFiserv;
        })
        .addMatcher(endpoints.nativePaymentFiServ.matchFulfilled, (state, { payload }) => {
          state.nativePaymentDataFiserv = payload;
        });
      addGiftCardCases(builder, endpoints);
    },
  });
