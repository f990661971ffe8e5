import type { CoreConfig } from '../../CoreConfig';
import { ASAP } from '../../domain/constants/fulfillment';
import { ENextAvailableTimeslotCacheKey } from '../../domain/enums/requestCache';
import type { NextAvailableTimeSlot, TimeSlots } from '../../domain/records/store';
import { isSameInstant } from '../../rules/time/compareTimes';
import * as selectCheckout from '../../select/checkout';
import * as selectTally from '../../select/tally';
import * as selectUser from '../../select/user';
import {
  selectedTimeValid,
  selectNextAvailableFulfillmentTime,
  setDeliveryAsapTimeAction,
  setFulfillmentTimeAction,
} from '../../store/actions/checkout';
import type { RootState } from '../../store/RootState';
import { path } from '../client/address';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { type Call, CallFailure, customError, inSteps, type StoreAccess, stateOf } from '../client/inSteps';
import { type NextAvailableTimeArgs, nextAvailableTimeRequest } from './nextAvailableTime';

export type CheckoutFamily = ReturnType<typeof createCheckoutApi>;

type TimeSlotsArgs = NextAvailableTimeArgs & {
  timeSlotsEnabled?: boolean;
  nextAvailableTimeslotEnabled?: boolean;
  asapISOTimeString?: string;
};

/** Once the bag is priced for delivery as soon as possible, the priced time is that time. */
function pricedAsapTime(state: RootState): string | undefined {
  const pickupTime = selectTally.tallyOriginal(state).fulfillment?.pickupTime;
  const isChosen = pickupTime && isSameInstant(selectCheckout.fulfillmentTime(state), pickupTime);
  return isChosen && selectCheckout.isDeliveryAsapSelected(state) ? pickupTime : undefined;
}

/** Gives a function that tells whether the customer has picked another restaurant since. */
function watchRestaurant(store: StoreAccess): () => boolean {
  const storeId = selectUser.storeId(stateOf(store));
  return () => selectUser.storeId(stateOf(store)) !== storeId;
}

/** The answer of a restaurant that was left is dropped here and in `loadTimeSlots`: the stored times stay. */
async function loadNextAvailableTime(args: NextAvailableTimeArgs, call: Call, config: CoreConfig) {
  const hasLeft = watchRestaurant(call);
  const { data, error } = await call.send<NextAvailableTimeSlot>(nextAvailableTimeRequest(args, config));
  if (hasLeft()) return { time: call.state().checkout.nextAvailableTimeslot };
  if (error) throw new CallFailure(error);
  return data;
}

async function loadTimeSlots(args: TimeSlotsArgs, call: Call, { brandId }: CoreConfig): Promise<TimeSlots> {
  if (!args.timeSlotsEnabled) {
    call.abort();
    return {};
  }
  const hasLeft = watchRestaurant(call);
  const { data: slots, error } = await call.send<TimeSlots>({
    url: path`/order/${selectUser.orderOption(call.state())}/timeslots`,
    params: { brandId, locationId: args.locationId },
  });
  if (hasLeft()) return call.state().checkout.timeslots ?? {};
  if (error) throw new CallFailure(error);

  const asapTime = pricedAsapTime(call.state()) ?? args.asapISOTimeString;
  if (asapTime) call.dispatch(setDeliveryAsapTimeAction(asapTime));

  const times = slots.DELIVERY?.times ?? [];
  return {
    ...slots,
    DELIVERY: { ...slots.DELIVERY, times: asapTime && times.length > 0 ? [asapTime, ...times] : times },
  };
}

function checkChosenTime(slots: TimeSlots, store: StoreAccess): void {
  const times = slots[selectUser.orderOption(stateOf(store))]?.times ?? [];
  if (times.length === 0) store.dispatch(setFulfillmentTimeAction(ASAP));

  const state = stateOf(store);
  const chosen = selectCheckout.fulfillmentTime(state);
  const isValid =
    selectCheckout.isFulfillmentTimeStillAvailableForOrdering(state) &&
    chosen &&
    times.some((time) => isSameInstant(time, chosen));
  store.dispatch(isValid ? selectedTimeValid() : selectNextAvailableFulfillmentTime());
}

export function createCheckoutApi(api: RootApi, config: CoreConfig) {
  const extraOptions = { canUseV3: config.use_V3 };

  const withNextSlot = api.injectEndpoints({
    endpoints: (build) => ({
      getNextAvailableTimeSlot: build.mutation<NextAvailableTimeSlot, NextAvailableTimeArgs>({
        queryFn: inSteps((args, call) => loadNextAvailableTime(args, call, config)),
        extraOptions,
      }),
    }),
  });
  const { getNextAvailableTimeSlot } = withNextSlot.endpoints;

  const injected = withNextSlot.injectEndpoints({
    endpoints: (build) => ({
      getTimeSlots: build.mutation<TimeSlots, TimeSlotsArgs>({
        queryFn: inSteps(
          (args, call) => loadTimeSlots(args, call, config),
          (exception) => customError(exception, 'somthing went wrong'),
        ),
        async onQueryStarted({ locationId, fulfillmentType, nextAvailableTimeslotEnabled }, lifecycle) {
          const hasLeft = watchRestaurant(lifecycle);
          if (nextAvailableTimeslotEnabled) {
            const fixedCacheKey = ENextAvailableTimeslotCacheKey.DEFAULT;
            await lifecycle.dispatch(
              getNextAvailableTimeSlot.initiate({ locationId, fulfillmentType }, { fixedCacheKey }),
            );
          }
          await lifecycle.queryFulfilled.then(
            ({ data }) => hasLeft() || checkChosenTime(data, lifecycle),
            () => hasLeft() || lifecycle.dispatch(setFulfillmentTimeAction(ASAP)),
          );
        },
        extraOptions,
      }),
    }),
  });
  return asFamily(injected);
}
