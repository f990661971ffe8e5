/*
 * Adds the endpoints that tell the app when a restaurant can take an order: one list of times for
 * each order option, and one endpoint for just the next time. `timeSlots` finds the times, and the
 * routes convert them to ISO text.
 */
import { EOrderOption, type NextAvailableTimeSlot, type TimeSlots } from '@corvane/core/domain';
import { z } from 'zod';
import { isoOf } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import type { World } from '../world';

export function addTimeSlotRoutes(endpoint: AddEndpoint, { catalog, timeSlots }: World): void {
  const locationId = z.string().min(1);

  for (const option of Object.values(EOrderOption)) {
    endpoint(`GET /order/${option}/timeslots`, { query: { locationId } }, ({ brand, query }): TimeSlots => {
      const store = catalog.storeOf(brand, query.locationId);
      return { [option]: { times: timeSlots.list(store, option).map(isoOf), timezone: store.storeTimezone } };
    });
  }

  endpoint(
    'GET /order/next-available-timeslot',
    { query: { locationId, fulfillmentType: z.enum(EOrderOption) } },
    ({ brand, query }): NextAvailableTimeSlot => {
      const time = timeSlots.next(catalog.storeOf(brand, query.locationId), query.fulfillmentType);
      // Finding no time isn't an error: the app gets an empty object.
      return time ? { time: isoOf(time) } : {};
    },
  );
}
