import type { CoreConfig } from '../../CoreConfig';
import { ENextAvailableTimeslotCacheKey } from '../../domain/enums/requestCache';
import type { NextAvailableTimeSlot, TimeSlots } from '../../domain/records/store';
import * as selectUser from '../../select/user';
import { path } from '../client/address';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';
import { type Call, CallFailure, customError, inSteps } from '../client/inSteps';
import { type NextAvailableTimeArgs, nextAvailableTimeRequest } from './nextAvailableTime';

export type CheckoutFamily = ReturnType<typeof createCheckoutApi>;

export type TimeSlotsArgs = NextAvailableTimeArgs & { nextAvailableTimeslotEnabled?: boolean };

/** Gives a function that tells whether the customer has picked another restaurant since. */
function watchRestaurant(call: Call): () => boolean {
  const storeId = selectUser.storeId(call.state());
  return () => selectUser.storeId(call.state()) !== storeId;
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
  const hasLeft = watchRestaurant(call);
  const { data, error } = await call.send<TimeSlots>({
    url: path`/order/${args.fulfillmentType}/timeslots`,
    params: { brandId, locationId: args.locationId },
  });
  if (hasLeft()) return call.state().checkout.timeslots ?? {};
  if (error) throw new CallFailure(error);
  return data;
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

  return injectFamily(withNextSlot, (build) => ({
    getTimeSlots: build.mutation<TimeSlots, TimeSlotsArgs>({
      queryFn: inSteps(
        (args, call) => loadTimeSlots(args, call, config),
        (exception) => customError(exception, 'somthing went wrong'),
      ),
      onQueryStarted({ locationId, fulfillmentType, nextAvailableTimeslotEnabled }, { dispatch }) {
        if (!nextAvailableTimeslotEnabled) return;
        const fixedCacheKey = ENextAvailableTimeslotCacheKey.DEFAULT;
        void dispatch(getNextAvailableTimeSlot.initiate({ locationId, fulfillmentType }, { fixedCacheKey }));
      },
      extraOptions,
    }),
  }));
}
