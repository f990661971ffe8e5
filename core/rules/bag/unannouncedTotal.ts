import type { TallyRequest } from '../../domain/records/tally';
import type { TallyState } from '../../store/state/tally';
import { sumOf } from '../values/lists';

/** What the customer decides about an order in checkout. Prices, discounts and the earliest time change by themselves. */
export const getDecisionsKey = (order: TallyRequest): string =>
  JSON.stringify([
    order.locationId,
    order.fulfillmentType,
    order.deliveryAddress,
    order.isAsap || order.requestedDateTime,
    sumOf(order.products, ({ quantity }) => quantity),
  ]);

/** Whether the price is that of the latest pricing call. An older one stays in sight until the next answer. */
const hasAnswer = ({ isSettled, error }: TallyState) => !!isSettled && !error;

/** Whether the customer has to hear of this price before they pay it: after a refusal, or when it has risen by itself. */
export function isTotalUnannounced(state: TallyState): boolean {
  const { original, priceInputs, seen, wasRefused } = state;
  if (!hasAnswer(state) || !priceInputs || original.total === undefined) return false;
  return !!wasRefused || (!!seen && original.total > seen.total && getDecisionsKey(priceInputs) === seen.decisions);
}

/** What the customer knows of prices when the next one is asked for. One that they have yet to hear of does not count. */
export function rememberSeenPrice(state: TallyState): Pick<TallyState, 'seen' | 'wasRefused'> {
  const { original, priceInputs, seen, wasRefused } = state;
  if (!hasAnswer(state) || !priceInputs || original.total === undefined || isTotalUnannounced(state))
    return { seen, wasRefused };
  return { seen: { total: original.total, decisions: getDecisionsKey(priceInputs) } };
}
