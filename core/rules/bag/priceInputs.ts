import { mapContactFields } from '../../domain/constants/contactFields';
import type { TallyRequest } from '../../domain/records/tally';

const FIELDS_WITHOUT_EFFECT = {
  ...mapContactFields(() => undefined),
  instructions: undefined,
  udpCorrelationId: undefined,
} satisfies Partial<TallyRequest>;

/** If the result changes, the order needs a new price. */
export const getPriceInputs = (body: TallyRequest, customerId: string, earliest: string): TallyRequest => ({
  ...body,
  ...FIELDS_WITHOUT_EFFECT,
  customerId,
  // An ASAP order has no requested time, so compare the earliest possible time.
  requestedDateTime: body.requestedDateTime ?? earliest,
});
