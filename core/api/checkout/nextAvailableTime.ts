import type { CoreConfig } from '../../CoreConfig';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import type { EOrderOption } from '../../domain/enums/orders';
import type { NextAvailableTimeSlot } from '../../domain/records/store';
import { isUnanswered } from '../../rules/errors/isUnanswered';
import * as selectUser from '../../select/user';
import { setNextAvailableTimeslotAction } from '../../store/actions/checkout';
import { type Call, CallFailure, customError, unsentError } from '../client/inSteps';
import type { ApiRequest } from '../client/request';

export type NextAvailableTimeArgs = { locationId: string; fulfillmentType: EOrderOption };

export const nextAvailableTimeRequest = (
  { locationId, fulfillmentType }: NextAvailableTimeArgs,
  { brandId }: CoreConfig,
): ApiRequest => ({ url: '/order/next-available-timeslot', params: { brandId, locationId, fulfillmentType } });

/** Tells the checkout the store's next possible time; without one the call ends. */
export async function requireNextAvailableTime(
  args: NextAvailableTimeArgs,
  call: Call,
  config: CoreConfig,
): Promise<string> {
  const { data, error } = await call.send<NextAvailableTimeSlot | null>(nextAvailableTimeRequest(args, config));
  const time = data?.time ?? '';
  // The customer may have picked another restaurant while the answer was on its way.
  const isOfChosenStore = selectUser.storeId(call.state()) === args.locationId;
  if (!error && isOfChosenStore) call.dispatch(setNextAvailableTimeslotAction({ time }));
  if (isUnanswered(error)) throw new CallFailure(unsentError(ECustomErrorMessage.NEXT_AVAILABLE_TIMESLOT_API_ERROR));
  if (!time) throw new CallFailure(customError(error, ECustomErrorMessage.NEXT_AVAILABLE_TIMESLOT_API_ERROR));
  return time;
}
