import { type ActionReducerMapBuilder, isAnyOf } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { ECertificateStatuses, ECheckInReqStatus, ETierCodes } from '../../domain/enums/loyalty';
import { mapToErrorMessage } from '../../rules/errors/formatError';
import { orderParseSuccess, ordersEnded } from '../actions/order';
import { matchFailed } from '../matchFailed';
import type { UserDataState } from '../state/userData';

/** Adds cases to the user slice, which update `userRewards`. */
export function addLoyaltyCases(builder: ActionReducerMapBuilder<UserDataState>, endpoints: CoreApi['endpoints']) {
  builder
    // If the order has used the deal that the customer could redeem at the restaurant, delete this deal.
    .addMatcher(orderParseSuccess.match, ({ userRewards }, { payload: { orderData } }) => {
      const code = userRewards.instoreRedemptionOffer?.offerCode;
      const isUsed = orderData.discounts?.discountDetails?.some((used) => used.code === code);
      if (isUsed) userRewards.instoreRedemptionOffer = undefined;
    })
    .addMatcher(
      isAnyOf(
        endpoints.getUserRewards.matchFulfilled,
        endpoints.patchActivateOffer.matchFulfilled,
        endpoints.returnCertificate.matchFulfilled,
      ),
      ({ userRewards }, { payload }) => {
        if (payload) userRewards.yourRewards = payload;
      },
    )
    // The response contains the catalog, not the customer's certificates. So change the certificate's status here.
    .addMatcher(endpoints.returnCertificateForRewards.matchFulfilled, ({ userRewards }, { meta }) => {
      const { rewardCode } = meta.arg.originalArgs.payload;
      const certificate = userRewards.yourRewards?.certificates?.find(({ number }) => number === rewardCode);
      if (certificate) certificate.status = ECertificateStatuses.PENDING_CANCELLATION;
    })
    .addMatcher(endpoints.getOfferQrCode.matchFulfilled, ({ userRewards }, { payload }) => {
      userRewards.instoreRedemptionOffer = payload;
    })
    .addMatcher(isAnyOf(orderParseSuccess, ordersEnded, endpoints.userCheckIn.matchFulfilled), ({ userRewards }) => {
      userRewards.arePointsOutdated = true;
    })
    .addMatcher(endpoints.getUserRewardsLoyaltyProfile.matchPending, ({ userRewards }) => {
      userRewards.arePointsOutdated = undefined;
    })
    .addMatcher(endpoints.getUserRewardsLoyaltyProfile.matchFulfilled, ({ userRewards, userDetails }, { payload }) => {
      const customerId = userDetails.customerId ?? '';
      const currentStatus = payload.tierInformation?.tierStatus?.code ?? ETierCodes.LEGACY;
      userRewards.userTierStatuses ??= {};
      const lastStatus = userRewards.userTierStatuses[customerId]?.currentStatus;
      if (lastStatus !== currentStatus) {
        userRewards.userTierStatuses[customerId] = { previousStatus: lastStatus, currentStatus };
      }
      userRewards.rewardsPoints = payload;
    })
    .addMatcher(endpoints.getUserRewardsPoints.matchFulfilled, ({ userRewards }, { payload }) => {
      userRewards.rewardsPoints = payload;
    })
    .addMatcher(matchFailed(endpoints.getUserRewardsPoints), ({ userRewards }) => {
      userRewards.rewardsPoints = {};
    })
    .addMatcher(endpoints.getUserRewardsPointsActivity.matchFulfilled, ({ userRewards }, { payload }) => {
      userRewards.pointsActivity = [...payload];
    })
    .addMatcher(matchFailed(endpoints.getUserRewardsPointsActivity), ({ userRewards }) => {
      userRewards.pointsActivity = [];
    })
    .addMatcher(endpoints.getEarnPoints.matchFulfilled, ({ userRewards }, { payload }) => {
      userRewards.earnPointsInfo = payload.earnPointsInfo;
    })
    .addMatcher(matchFailed(endpoints.getEarnPoints), ({ userRewards }) => {
      userRewards.earnPointsInfo = undefined;
    })
    .addMatcher(endpoints.postReceiptClaimNumber.matchPending, ({ userRewards }, { meta }) => {
      const { requestType } = meta.arg.originalArgs;
      userRewards.receiptClaimNumberData = { ...userRewards.receiptClaimNumberData, requestType };
    })
    .addMatcher(endpoints.postReceiptClaimNumber.matchFulfilled, ({ userRewards }, { payload }) => {
      const earnedPointsAmount = payload.pointsInfo?.balanceAmount?.toString();
      userRewards.receiptClaimNumberData = { ...userRewards.receiptClaimNumberData, earnedPointsAmount };
    })
    .addMatcher(endpoints.userCheckIn.matchFulfilled, ({ userRewards }, { payload }) => {
      const { store, checkInDate, showGlobalToast } = payload;
      const address = store?.storeInfo?.contactDetails?.[0]?.address;
      userRewards.checkInData = {
        lastCheckInDate: checkInDate,
        showGlobalCheckInToast: Boolean(showGlobalToast) && userRewards.checkInData?.lastCheckInDate !== checkInDate,
        storeId: store?.storeId,
        storeState: address?.stateProvinceCode,
        storeZip: address?.postalCode,
        checkInStatus: ECheckInReqStatus.SUCCESS,
        checkInMessage: store?.checkin?.message,
      };
    })
    .addMatcher(matchFailed(endpoints.userCheckIn), ({ userRewards }, { payload }) => {
      userRewards.checkInData = {
        ...userRewards.checkInData,
        showGlobalCheckInToast: false,
        checkInStatus: ECheckInReqStatus.FAIL,
        checkInMessage: mapToErrorMessage(payload),
      };
    });
}
