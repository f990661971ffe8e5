import type { CoreConfig } from '../../CoreConfig';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { EMenuTypes } from '../../domain/enums/menu';
import { ECheckoutFixedCacheKeys, ENextAvailableTimeslotCacheKey } from '../../domain/enums/requestCache';
import type { TallyResponse } from '../../domain/records/tally';
import { getPriceInputs } from '../../rules/bag/priceInputs';
import { handleTallyError } from '../../rules/errors/tallyErrors';
import * as selectCheckout from '../../select/checkout';
import * as selectTally from '../../select/tally';
import * as selectUser from '../../select/user';
import { prepareForTallyRequest, priceRequested } from '../../store/actions/tally';
import type { BagApi } from '../bag/createBagApi';
import { addEndpoints } from '../client/addEndpoints';
import { type Call, CallFailure, createQueryFn, customError, unsentErrorDueTo } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { addOfferDetails } from './addOfferDetails';
import type { CheckoutApi } from './createCheckoutApi';
import { type NextAvailableTimeArgs, requireNextAvailableTime } from './nextAvailableTime';
import { reapplyPromoCode } from './reapplyPromoCode';
import { reuseTimes } from './reuseTimes';

export type TallyArgs = {
  /** If true, the call first loads the restaurant's time slots unless they are new, and fails if there are none. */
  timeSlotsEnabled?: boolean;
  /** The same for the restaurant's next available time. */
  nextAvailableTimeslotEnabled?: boolean;
  /** If true, the result contains only the discounts that the back end has applied. */
  shouldFilterDiscountsBySuccess?: boolean;
  /** Only copied to the error's `meta`, where nothing reads this value. */
  isLocationChange?: boolean;
};

type Apis = { bag: BagApi; checkout: CheckoutApi };

export function createTallyApi(api: RootApi, config: CoreConfig, { bag, checkout }: Apis) {
  async function requireTimeSlots(order: NextAvailableTimeArgs, call: Call): Promise<void> {
    const outcome = await reuseTimes(order.fulfillmentType, ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT, call, () =>
      call.dispatch(checkout.endpoints.getTimeSlots.initiate(order, { track: false })),
    );
    if (!outcome) return;
    const { data, error } = outcome;
    if (error) throw new CallFailure(unsentErrorDueTo(error, ECustomErrorMessage.TIMESLOTS_API_ERROR));
    if (data[order.fulfillmentType]?.times?.length) return;
    throw new CallFailure({ status: 'CUSTOM_ERROR', error: ECustomErrorMessage.TALLY_TIMESLOTS_EMPTY_ERROR });
  }

  async function priceBag(args: TallyArgs, call: Call): Promise<TallyResponse> {
    call.dispatch(prepareForTallyRequest());
    const state = call.state();
    const order = { locationId: selectUser.storeId(state), fulfillmentType: selectUser.orderOption(state) };
    const hasLaterRequest = () => !selectTally.isLatestRequest(state.tally.requestId ?? '')(call.state());
    const currentBody = () => config.extraSelectors.tallyPostBody(call.state());

    try {
      // Wait for all checks, even after one has failed. They can change the order data that `finally` stores.
      const checks = await Promise.allSettled([
        reapplyPromoCode(call, bag, config),
        args.timeSlotsEnabled && requireTimeSlots(order, call),
        args.nextAvailableTimeslotEnabled &&
          reuseTimes('next', ENextAvailableTimeslotCacheKey.DEFAULT, call, () =>
            requireNextAvailableTime(order, call, config),
          ),
      ]);
      for (const check of checks) if (check.status === 'rejected') throw check.reason;
    } finally {
      const customerId = selectUser.customerId(call.state());
      const earliest = selectCheckout.pricingTime(call.state());
      // Store the order type that was checked. After a switch to the other type, checkout requests a new price.
      const checkedBody = { ...currentBody(), fulfillmentType: order.fulfillmentType };
      // Checkout compares the order with this data, and requests a new price if they differ.
      if (!hasLaterRequest()) call.dispatch(priceRequested(getPriceInputs(checkedBody, customerId, earliest)));
    }

    // Send only the latest price request, because the same response with times can end the waiting of several.
    if (hasLaterRequest()) throw new CallFailure(customError(undefined, 'The price is no longer needed'));
    const body = currentBody();
    // Read the promo code after `reapplyPromoCode`, which can replace or remove the code.
    const { appliedDiscounts, appliedPromoCode } = call.state().bag;
    // `locationId` can be missing after a long time in the background, when the app deselects the restaurant.
    if (!body.locationId) throw new CallFailure(customError(undefined, 'No restaurant is chosen'));
    const { data: tally, error } = await call.send<TallyResponse>({
      url: '/bag/tally',
      method: 'POST',
      params: {
        brandId: config.brandId,
        location: body.locationId,
        menuType: EMenuTypes.ALLDAY,
        channel: config.sellingChannel,
      },
      body,
    });
    if (error) throw new CallFailure(handleTallyError(error, args.isLocationChange));
    if (!tally.discounts?.length) return tally;

    const kept = tally.discounts.filter(({ applied }) => !args.shouldFilterDiscountsBySuccess || applied?.success);
    const offers = [
      ...appliedDiscounts.map(({ id }) => selectUser.offerById(id)(state)),
      ...kept.map(({ code }) => selectUser.offerByUserId(code)(state)),
    ];
    return { ...tally, discounts: addOfferDetails(kept, appliedPromoCode, offers) };
  }

  return addEndpoints(api, (build) => ({
    postTally: build.mutation<TallyResponse, TallyArgs | undefined>({
      queryFn: createQueryFn((args, call) => priceBag(args ?? {}, call)),
      extraOptions: { canUseV3: config.use_V3, maxRetries: 0 },
    }),
  }));
}
