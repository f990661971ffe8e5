import type { TallyRequest } from '../../domain/records/tally';
import type { KnownPrice, TallyState } from '../../store/state/tally';
import { sumOf } from '../values/lists';

/**
 * Returns a key for what the customer has decided, such as the restaurant, the time and the number of items. If the
 * total rises while this key stays the same, the customer must be told the new one.
 */
export const getDecisionsKey = (order: TallyRequest): string =>
  JSON.stringify([
    order.locationId,
    order.fulfillmentType,
    order.deliveryAddress,
    order.isAsap || order.requestedDateTime,
    sumOf(order.products, ({ quantity }) => quantity),
  ]);

/**
 * True if `original` is the response to the latest pricing call. Until this response arrives, and if the call fails,
 * `original` still contains an older price.
 */
const isLatestPrice = ({ isSettled, error }: TallyState) => !!isSettled && !error;

/**
 * True if the customer must be told the new total before paying. This is so after the back end has rejected an order,
 * or if the total has risen although the customer's decisions are the same (`getDecisionsKey`).
 */
export function isTotalUnannounced(state: TallyState): boolean {
  const { original, priceInputs, seenPrice, wasOrderRejected } = state;
  if (!isLatestPrice(state) || !priceInputs || original.total === undefined) return false;
  return (
    !!wasOrderRejected ||
    (!!seenPrice && original.total > seenPrice.total && getDecisionsKey(priceInputs) === seenPrice.decisions)
  );
}

/**
 * Returns what to remember when a new price is requested: the total that the customer has seen, and whether an order
 * was rejected. A total that the customer hasn't been told yet doesn't count as seen.
 */
export function rememberSeenPrice(state: TallyState): KnownPrice {
  const { original, priceInputs, seenPrice, wasOrderRejected } = state;
  if (!isLatestPrice(state) || !priceInputs || original.total === undefined || isTotalUnannounced(state))
    return { seenPrice, wasOrderRejected };
  return { seenPrice: { total: original.total, decisions: getDecisionsKey(priceInputs) } };
}
