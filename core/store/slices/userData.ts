import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { EPromotionsOptions } from '../../domain/enums/account';
import { EFacilityStatus } from '../../domain/enums/stores';
import type { SurveyReply } from '../../domain/records/customer';
import type { InstoreRedemptionOffer } from '../../domain/records/loyalty';
import { acceptsOffersBy } from '../../rules/account/marketingChannels';
import { applyTeamsChange } from '../../rules/account/teamReplies';
import { isEmptyRecord } from '../../rules/values/isRecord';
import {
  accountDeleted,
  logoutSuccess,
  restoreOrderChoices,
  saveLastSuccessfulTokenRetrievalTimeStamp,
  userAuthenticationStatusChanged,
} from '../actions/auth';
import { checkoutClearInputs } from '../actions/bag';
import {
  pickStoreAction,
  profileSaved,
  resetDeliveryAddress,
  resetSelectedStore,
  setDeliveryAddress,
  setPushState,
  storeUnlisted,
} from '../actions/userData';
import { type UserDataState, userDataInitialState } from '../state/userData';
import { addLoyaltyCases } from './userRewards';

/** The next customer on this phone must not get this data. */
function forgetCustomer(state: UserDataState) {
  state.userDetails = { defaultProfileAvatarUrl: state.userDetails.defaultProfileAvatarUrl };
  state.myTeams = userDataInitialState.myTeams;
  state.isEmailSubscribed = undefined;
  state.deliveryAddress = {};
  state.lastDeliveryAddress = undefined;
}

export const createUserSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'userData',
    initialState: userDataInitialState,
    reducers: {
      optForPayInStore(state, { payload }: PayloadAction<boolean>) {
        state.optPayInStore = payload;
      },
      setEmailSubscribed(state, { payload }: PayloadAction<boolean>) {
        state.isEmailSubscribed = payload;
      },
      setPushPermissionStatus(state, { payload }: PayloadAction<number>) {
        state.pushPermissionStatus = payload;
      },
      restoreTeamReplies({ myTeams }, { payload }: PayloadAction<SurveyReply[]>) {
        myTeams.replies = payload;
      },
      clearPostReceiptClaimNumberData({ userRewards }) {
        userRewards.receiptClaimNumberData = {};
      },
      resetYourRewards({ userRewards }) {
        userRewards.yourRewards = undefined;
      },
      setInstoreRedemptionOffer({ userRewards }, { payload }: PayloadAction<InstoreRedemptionOffer>) {
        userRewards.instoreRedemptionOffer = payload;
      },
      resetInstoreRedemptionOffer({ userRewards }) {
        userRewards.instoreRedemptionOffer = undefined;
      },
    },
    extraReducers(builder) {
      builder
        .addCase(pickStoreAction, (state, { payload }) => {
          state.store = payload;
        })
        .addCase(storeUnlisted, ({ store }, { payload }) => {
          if (store?.storeId !== payload.storeId) return;
          store.isUnlisted = true;
          store.facilityStatus = EFacilityStatus.TEMP_CLOSED;
        })
        .addCase(resetSelectedStore, (state) => {
          state.store = undefined;
        })
        .addCase(setDeliveryAddress, (state, { payload }) => {
          state.deliveryAddress = payload;
          state.lastDeliveryAddress = undefined;
        })
        .addCase(resetDeliveryAddress, (state, { meta }) => {
          if (!meta.isRemembered) state.lastDeliveryAddress = undefined;
          else if (!isEmptyRecord(state.deliveryAddress)) state.lastDeliveryAddress = state.deliveryAddress;
          state.deliveryAddress = {};
        })
        .addCase(restoreOrderChoices, (state, { payload }) => {
          state.deliveryAddress = payload.deliveryAddress;
          state.lastDeliveryAddress = payload.lastDeliveryAddress;
          state.optPayInStore ||= payload.optPayInStore;
        })
        .addCase(setPushState, (state, { payload }) => {
          state.pushState = payload;
        })
        .addCase(userAuthenticationStatusChanged, (state, { payload }) => {
          state.isLoggedIn = payload.isUserLoggedIn;
          if (state.isLoggedIn) return;
          state.loginTimeStamp = undefined;
          state.lastSuccessfulTokenRetrievalTimeStamp = undefined;
        })
        .addCase(saveLastSuccessfulTokenRetrievalTimeStamp, (state, { payload }) => {
          state.lastSuccessfulTokenRetrievalTimeStamp = payload.lastSuccessfulTokenRetrievalTimeStamp;
        })
        .addCase(logoutSuccess, (state) => {
          if (state.userDetails.customerId) state.authorizedUsers.unshift(state.userDetails.customerId);
          forgetCustomer(state);
          state.userRewards = { userTierStatuses: state.userRewards.userTierStatuses ?? {} };
        })
        .addCase(accountDeleted, (state, { payload }) => {
          state.authorizedUsers = state.authorizedUsers.filter((id) => id !== payload.customerId);
          forgetCustomer(state);
          state.userRewards = {};
        })
        .addMatcher(isAnyOf(checkoutClearInputs, logoutSuccess), (state) => {
          state.optPayInStore = false;
        })
        .addMatcher(endpoints.getAuth.matchFulfilled, (state, { payload: { userData }, meta }) => {
          const { customerId, creditCards, giftCards, defaultProfileAvatarUrl } = state.userDetails;
          const profileAvatarUrl = userData.profileAvatarUrl || defaultProfileAvatarUrl;
          // Checkout may already have loaded the saved cards, so keep them, unless they are another customer's.
          const wallet = (!customerId || customerId === userData.customerId) && { creditCards, giftCards };
          state.userDetails = { ...userData, ...wallet, defaultProfileAvatarUrl, profileAvatarUrl };
          state.loginTimeStamp = Math.floor(meta.fulfilledTimeStamp / 1000);
        })
        .addMatcher(isAnyOf(profileSaved, endpoints.getUserInfo.matchFulfilled), (state, { payload }) => {
          Object.assign(state.userDetails, payload);
          // Without this, the next order would subscribe the customer again, even if they have unsubscribed before.
          if (acceptsOffersBy(EPromotionsOptions.EMAIL, payload.preferences)) {
            state.isEmailSubscribed = undefined;
          }
        })
        .addMatcher(endpoints.getAssembledData.matchFulfilled, ({ userDetails }, { payload }) => {
          userDetails.defaultProfileAvatarUrl = payload.defaultAvatarImage;
        })
        .addMatcher(endpoints.getUserPaymentCards.matchFulfilled, ({ userDetails }, { payload }) => {
          userDetails.creditCards = payload.cards;
          userDetails.giftCards = payload.giftCards;
        })
        // RTK Query refetches the cards only while a component uses `getUserPaymentCards`, so update them here, too.
        .addMatcher(endpoints.makeDefaultUserPaymentCard.matchFulfilled, ({ userDetails }, { meta }) => {
          const { cardToken } = meta.arg.originalArgs;
          for (const card of userDetails.creditCards ?? []) card.preferred = card.token === cardToken;
        })
        .addMatcher(endpoints.editUserPaymentCard.matchFulfilled, ({ userDetails }, { meta }) => {
          const { cardToken, cardName } = meta.arg.originalArgs;
          const card =
            userDetails.creditCards?.find(({ token }) => token === cardToken) ??
            userDetails.giftCards?.find(({ number }) => number === cardToken);
          if (card) card.nickname = cardName;
        })
        .addMatcher(endpoints.removeUserPaymentCard.matchFulfilled, ({ userDetails }, { meta }) => {
          const { cardToken } = meta.arg.originalArgs;
          userDetails.creditCards = userDetails.creditCards?.filter(({ token }) => token !== cardToken);
          userDetails.giftCards = userDetails.giftCards?.filter(({ number }) => number !== cardToken);
        })
        .addMatcher(endpoints.reloadGiftCard.matchFulfilled, ({ userDetails }, { payload: { response } }) => {
          const card = userDetails.giftCards?.find(({ number }) => number === response.cardNumber);
          if (card) card.balance = { ...card.balance, value: response.balance.value };
        })
        .addMatcher(endpoints.getMyTeamsSurvey.matchFulfilled, (state, { payload }) => {
          if (payload) state.myTeams = payload;
        })
        .addMatcher(endpoints.putMyTeamsSurvey.matchPending, ({ myTeams }, { meta }) => {
          myTeams.replies = applyTeamsChange(myTeams, meta.arg.originalArgs);
        })
        .addMatcher(endpoints.getUserStoreTapList.matchFulfilled, ({ store }, { payload, meta }) => {
          // The customer may have selected another restaurant in the meantime.
          if (store?.storeId === meta.arg.originalArgs.locationId) store.localTapList = payload;
        });
      addLoyaltyCases(builder, endpoints);
    },
  });
