/*
 * Adds three mutations to the root API: one applies a promo code, one removes it, and one asks for
 * the bag's discount. The first two write the code in capitals for the request, turn failures into
 * the same error record, and change the bag in the store themselves once the outcome is known. The
 * discount request leaves its work to a loader and only passes a failure's message to the caller.
 */
import type { CoreConfig } from '../../CoreConfig';
import type { PromoCodeError } from '../../domain/records/apiError';
import type { BagDiscount, PromoCodeRequest, PromoCodeResponse } from '../../domain/records/offer';
import { failureKind } from '../../rules/errors/failureKind';
import { mapToErrorMessage } from '../../rules/errors/formatError';
import { toAppliedOffer } from '../../rules/offers/toAppliedOffer';
import { textAt } from '../../rules/values/isRecord';
import { isPromoCodeApplied } from '../../select/bag/discounts';
import { addOfferToBagAction, clearOffersFromBagAction, removeAppliedPromoCode } from '../../store/actions/bag';
import { addEndpoints } from '../client/addEndpoints';
import { createQueryFn, customError, stateOf } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { afterFailure, afterSuccess } from '../client/followUps';
import type { CallError } from '../client/request';
import { createDiscountLoader, type DiscountArgs } from './createDiscountLoader';

type ApplyPromoCodeArgs = PromoCodeRequest & { disablePromoUiBrands?: boolean; newOMSMigrationFlagEnabled?: boolean };
type RemovePromoCodeArgs = PromoCodeRequest & { hasLeftBag?: boolean };

/**
 * A code typed as `save2` is sent as `SAVE2`, and a missing code as an empty string. The other
 * fields stay as they are.
 */
const upperCased = (request: PromoCodeRequest) => ({ ...request, promocode: request.promocode?.toUpperCase() ?? '' });

/**
 * The third parameter is the mutation's argument, so `defaultPromocode` keeps the letter case that
 * the customer typed. The two codes come from different shapes of the response: `data[0].code` and
 * `data.errors[0].reasonCode`. If `code` is absent, `errorCode` is `GENERIC`.
 */
const toPromoCodeError = (error: CallError, _meta: unknown, { promocode }: PromoCodeRequest): PromoCodeError => ({
  defaultPromocode: promocode,
  errorCode: textAt(error.data, 'data', '0', 'code') ?? 'GENERIC',
  errorReasonCode: textAt(error.data, 'data', 'errors', '0', 'reasonCode') ?? '',
  defaultErrorMessage: textAt(error.data, 'message') ?? '',
  customerErrorMessage: mapToErrorMessage(error),
  status: error.status,
  isSignedOut: error.isSignedOut,
});

export type BagApi = ReturnType<typeof createBagApi>;

/**
 * Call this once per root API. The discount loader created below remembers its latest call, and
 * its stale check works only between calls that share this loader.
 */
export function createBagApi(api: RootApi, config: CoreConfig) {
  const { brandId, use_V3: canUseV3 } = config;

  return addEndpoints(api, (build) => ({
    applyPromoCode: build.mutation<PromoCodeResponse, ApplyPromoCodeArgs>({
      // Taking both flags out here keeps them out of `request`, and so out of the body.
      query({ disablePromoUiBrands, newOMSMigrationFlagEnabled, ...request }) {
        const location = request.location?.id;
        // Needs both the flag and a restaurant. If either is missing, `brandId` is the only
        // parameter.
        const migration = newOMSMigrationFlagEnabled && location ? { location, migrationFlagNobixOMS: true } : {};
        return {
          url: '/customer/rewards/apply',
          method: 'POST',
          params: { brandId, ...migration },
          body: upperCased(request),
        };
      },
      transformErrorResponse: toPromoCodeError,
      onQueryStarted: afterSuccess((response, { disablePromoUiBrands }, { dispatch }) => {
        // Only the first offer gets into the bag. A response without offers leaves the bag
        // unchanged.
        const offer = response?.offers?.[0];
        if (offer && !disablePromoUiBrands) dispatch(addOfferToBagAction(toAppliedOffer(offer)));
      }),
      extraOptions: { canUseV3, maxRetries: 0 },
    }),

    removePromoCode: build.mutation<unknown, RemovePromoCodeArgs>({
      // The fields are picked by name, so `hasLeftBag` isn't sent.
      query: ({ customerTimezone, deviceInfo, location, promocode }) => ({
        url: '/customer/rewards/remove',
        method: 'POST',
        params: { brandId },
        body: upperCased({ customerTimezone, deviceInfo, location, promocode }),
        isResponseBodyOptional: true,
      }),
      transformErrorResponse: toPromoCodeError,
      // Returning early skips only the changes to the bag. The request itself is sent anyway.
      async onQueryStarted({ hasLeftBag }, store) {
        // If the promo code was already removed from the bag, the steps below could remove other offers.
        if (hasLeftBag) return;
        const { dispatch, queryFulfilled } = store;
        // Read this before the `await`, because it is compared with the list after the call.
        const { appliedDiscounts } = stateOf(store).bag;
        // After a rejection, the back end probably doesn't have the promo code, so remove the code from the bag anyway.
        const isRemoved = await queryFulfilled.then(
          () => true,
          ({ error }) => failureKind(error) === 'rejected',
        );
        // After other failures, such as a lost connection, the back end may still have the code,
        // so the bag keeps it.
        if (!isRemoved) return;
        // Keep a deal that the bag has besides the code, and an offer that the customer has added during the call.
        const state = stateOf(store);
        // Compares references, not contents: an offer added during the call makes a new array, so
        // the offers stay.
        const isUnchanged = state.bag.appliedDiscounts === appliedDiscounts;
        if (isUnchanged && isPromoCodeApplied(state)) dispatch(clearOffersFromBagAction());
        dispatch(removeAppliedPromoCode());
      },
      extraOptions: { canUseV3, maxRetries: 0 },
    }),

    getRewardsDiscount: build.mutation<BagDiscount, DiscountArgs>({
      queryFn: createQueryFn(createDiscountLoader(config), customError),
      onQueryStarted: afterFailure((error, { onError }) => onError?.(mapToErrorMessage(error))),
      extraOptions: { canUseV3 },
    }),
  }));
}
