import { mapContactFields } from '../../domain/constants/contactFields';
import type { TallyRequest } from '../../domain/records/tally';

/** Fields that the price doesn't depend on. They may change while checkout is open. */
const FIELDS_WITHOUT_EFFECT = {
  ...mapContactFields(() => undefined),
  instructions: undefined,
  udpCorrelationId: undefined,
} satisfies Partial<TallyRequest>;

/**
 * Returns everything that the order's price depends on. If this changes, the order needs a new price. An ASAP order has
 * no `requestedDateTime`. Its price is valid for the `earliest` time.
 */
export const getPriceInputs = (body: TallyRequest, customerId: string, earliest: string): TallyRequest => ({
  ...body,
  ...FIELDS_WITHOUT_EFFECT,
  customerId,
  requestedDateTime: body.requestedDateTime ?? earliest,
});
