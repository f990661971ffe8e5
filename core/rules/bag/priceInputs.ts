import { mapContactFields } from '../../domain/constants/contactFields';
import type { TallyRequest } from '../../domain/records/tally';

/** These may change under an open checkout without a change of the price. */
const WITHOUT_PRICE = {
  ...mapContactFields(() => undefined),
  instructions: undefined,
  udpCorrelationId: undefined,
} satisfies Partial<TallyRequest>;

/**
 * What a price depends on: the customer, and whatever the pricing call sends about the order itself. One for as soon as
 * possible names no time, but its price, and the time that the kitchen promises with it, hold for the `earliest`.
 */
export const getPriceInputs = (body: TallyRequest, customerId: string, earliest: string): TallyRequest => ({
  ...body,
  ...WITHOUT_PRICE,
  customerId,
  requestedDateTime: body.requestedDateTime ?? earliest,
});
