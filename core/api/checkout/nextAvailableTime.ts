import type { CoreConfig } from '../../CoreConfig';
import { ECustomErrorMessage, TALLY_EXCEPTION_CODE } from '../../domain/enums/errors';
import type { EOrderOption } from '../../domain/enums/orders';
import type { NextAvailableTimeSlot } from '../../domain/records/store';
import * as selectUser from '../../select/user';
import { setNextAvailableTimeslotAction } from '../../store/actions/checkout';
import { type Call, CallFailure, unsentErrorDueTo } from '../client/call';
import type { ApiRequest } from '../client/request';

export type NextAvailableTimeArgs = { locationId: string; fulfillmentType: EOrderOption };

export const nextAvailableTimeRequest = (
  { locationId, fulfillmentType }: NextAvailableTimeArgs,
  { brandId }: CoreConfig,
): ApiRequest => ({ url: '/order/next-available-timeslot', params: { brandId, locationId, fulfillmentType } });

/** After a failed order, this `reasonCode` makes checkout request the next available time again. */
const STORE_TAKES_NO_ORDER = {
  data: { errors: [{ reasonCode: TALLY_EXCEPTION_CODE.LOCATION_FACILITY_VALIDATION_ERROR_CODE }] },
};

/** Stores the restaurant's next available time for checkout. Throws if there is none. */
export async function requireNextAvailableTime(
  args: NextAvailableTimeArgs,
  call: Call,
  config: CoreConfig,
): Promise<string> {
  const { data, error } = await call.send<NextAvailableTimeSlot | null>(nextAvailableTimeRequest(args, config));
  const time = data?.time ?? '';
  // The customer may have selected another restaurant during the request.
  const isOfChosenStore = selectUser.storeId(call.state()) === args.locationId;
  if (!error && isOfChosenStore) call.dispatch(setNextAvailableTimeslotAction({ time }));
  if (time) return time;
  throw new CallFailure(
    unsentErrorDueTo(error ?? STORE_TAKES_NO_ORDER, ECustomErrorMessage.NEXT_AVAILABLE_TIMESLOT_API_ERROR),
  );
}
