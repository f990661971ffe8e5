/*
 * Adds two mutations to the root API: one loads a restaurant's time slots for an order type, the
 * other its next available time. The first can start the second as a side effect, and the two
 * results are stored separately.
 */
import type { CoreConfig } from '../../CoreConfig';
import { ENextAvailableTimeslotCacheKey } from '../../domain/enums/requestCache';
import type { NextAvailableTimeSlot, TimeSlots } from '../../domain/records/store';
import { addEndpoints } from '../client/addEndpoints';
import type { RootApi } from '../client/createRootApi';
import { encodedPath } from '../client/urls';
import { type NextAvailableTimeArgs, nextAvailableTimeRequest } from './nextAvailableTime';

export type CheckoutApi = ReturnType<typeof createCheckoutApi>;

/** With `nextAvailableTimeslotEnabled`, `getTimeSlots` also requests the next available time. */
export type TimeSlotsArgs = NextAvailableTimeArgs & { nextAvailableTimeslotEnabled?: boolean };

/** Loads the times for which a restaurant accepts orders. For payments, see `createPaymentApi`. */
export function createCheckoutApi(api: RootApi, config: CoreConfig) {
  const extraOptions = { canUseV3: config.use_V3 };

  // Injected before `getTimeSlots`, whose `onQueryStarted` needs this endpoint's `initiate`.
  const withNextSlot = api.injectEndpoints({
    endpoints: (build) => ({
      getNextAvailableTimeSlot: build.mutation<NextAvailableTimeSlot | null, NextAvailableTimeArgs>({
        query: (args) => nextAvailableTimeRequest(args, config),
        extraOptions,
      }),
    }),
  });
  const { getNextAvailableTimeSlot } = withNextSlot.endpoints;

  return addEndpoints(withNextSlot, (build) => ({
    getTimeSlots: build.mutation<TimeSlots, TimeSlotsArgs>({
      // For `PICKUP`, the path is `/order/PICKUP/timeslots`.
      query: ({ locationId, fulfillmentType }) => ({
        url: encodedPath`/order/${fulfillmentType}/timeslots`,
        params: { brandId: config.brandId, locationId },
      }),
      // Runs when the request starts, so both requests are under way at the same time.
      onQueryStarted({ locationId, fulfillmentType, nextAvailableTimeslotEnabled }, { dispatch }) {
        if (!nextAvailableTimeslotEnabled) return;
        const fixedCacheKey = ENextAvailableTimeslotCacheKey.DEFAULT;
        // Nobody waits for this call, so its failure doesn't fail `getTimeSlots`. The fixed key
        // lets other code find the result without having started the call.
        void dispatch(getNextAvailableTimeSlot.initiate({ locationId, fulfillmentType }, { fixedCacheKey }));
      },
      extraOptions,
    }),
  }));
}
