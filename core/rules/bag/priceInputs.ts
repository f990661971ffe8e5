import { mapContactFields } from '../../domain/constants/contactFields';
import type { TallyRequest } from '../../domain/records/tally';

/** The fields of a pricing request that have no effect on the price. If only these change, no new price is needed. */
const FIELDS_WITHOUT_EFFECT = {
  ...mapContactFields(() => undefined),
  instructions: undefined,
  udpCorrelationId: undefined,
} satisfies Partial<TallyRequest>;

/**
 * Returns the fields of a pricing request that affect the price. If the result changes, the order needs a new price.
 */
export const getPriceInputs = (body: TallyRequest, customerId: string, earliest: string): TallyRequest => ({
  ...body,
  ...FIELDS_WITHOUT_EFFECT,
  customerId,
  // An ASAP order has no requested time, so use the earliest possible time. If this time changes, the order needs a new
  // price.
  requestedDateTime: body.requestedDateTime ?? earliest,
});
