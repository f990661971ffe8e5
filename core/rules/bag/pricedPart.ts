import { forContactFields } from '../../domain/constants/contactFields';
import type { TallyRequest } from '../../domain/records/tally';

/** These may change under an open checkout without a change of the price. */
const WITHOUT_PRICE = {
  ...forContactFields(() => undefined),
  instructions: undefined,
  udpCorrelationId: undefined,
} satisfies Partial<TallyRequest>;

/** What a price depends on: the customer, and whatever the pricing call sends about the order itself. */
export const pricedPart = (body: TallyRequest, customerId: string): TallyRequest => ({
  ...body,
  ...WITHOUT_PRICE,
  customerId,
});
