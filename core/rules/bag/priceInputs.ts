import { mapContactFields } from '../../domain/constants/contactFields';
import type { TallyRequest } from '../../domain/records/tally';

/** The fields of a pricing request that have no effect on the price. If only these change, no new price is needed. */
const FIELDS_WITHOUT_EFFECT = {
  ...mapContactFields(() => undefined),
  instructions: undefined,
  udpCorrelationId: undefined,
} satisfies Partial<TallyRequest>;

/**
 * Returns everything that the order's price depends on. If this changes, the order needs a new price. An ASAP order has
 * no `requestedDateTime`, so its price is for the earliest possible time (`earliest`).
 */
export const getPriceInputs = (body: TallyRequest, customerId: string, earliest: string): TallyRequest => ({
  ...body,
  ...FIELDS_WITHOUT_EFFECT,
  customerId,
  requestedDateTime: body.requestedDateTime ?? earliest,
});
