import type { TallyRequest } from '../../domain/records/tally';
import type { TallyState } from '../../store/state/tally';
import { sumOf } from '../values/lists';

/** What the customer decides about an order in checkout. Prices, discounts and the earliest time change by themselves. */
export const decisionsIn = (order: TallyRequest): string =>
  JSON.stringify([
    order.locationId,
    order.fulfillmentType,
    order.deliveryAddress,
    order.isAsap || order.requestedDateTime,
    sumOf(order.products, ({ quantity }) => quantity),
  ]);

/** Whether the price is that of the latest pricing call. An older one stays in sight until the next answer. */
const hasAnswer = ({ isAnswered, error }: TallyState) => !!isAnswered && !error;

/** Whether the customer has to hear of this price before they pay it: after a refusal, or when it has risen by itself. */
export function isTotalNews(state: TallyState): boolean {
  const { original, asked, seen, wasRefused } = state;
  if (!hasAnswer(state) || !asked || original.total === undefined) return false;
  return !!wasRefused || (!!seen && original.total > seen.total && decisionsIn(asked) === seen.decisions);
}

/** What the customer knows of prices when the next one is asked for. One that they have yet to hear of does not count. */
export function rememberPrice(state: TallyState): Pick<TallyState, 'seen' | 'wasRefused'> {
  const { original, asked, seen, wasRefused } = state;
  if (!hasAnswer(state) || !asked || original.total === undefined || isTotalNews(state)) return { seen, wasRefused };
  return { seen: { total: original.total, decisions: decisionsIn(asked) } };
}
