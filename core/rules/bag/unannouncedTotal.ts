import type { TallyRequest } from '../../domain/records/tally';
import type { SeenPriceState, TallyState } from '../../store/state/tally';
import { sumOf } from '../values/lists';

/**
 * Returns a key for comparing the customer's decisions, such as the restaurant and the time. If the key has changed,
 * the customer expects a new total.
 */
export const getDecisionsKey = (order: TallyRequest): string =>
  JSON.stringify([
    order.locationId,
    order.fulfillmentType,
    order.deliveryAddress,
    order.isAsap || order.requestedDateTime,
    sumOf(order.products, ({ quantity }) => quantity),
  ]);

/** True if the latest request for the order's price has succeeded. Otherwise, the app may still have an older price. */
const isLatestPrice = ({ isSettled, error }: TallyState) => !!isSettled && !error;

/**
 * True if the customer must be told the new total before paying. For example, the total has risen, although the
 * customer hasn't changed the order.
 */
export function isTotalUnannounced(state: TallyState): boolean {
  const { original, priceInputs, seenPrice, rejectedTotal } = state;
  if (!isLatestPrice(state) || !priceInputs || original.total === undefined) return false;
  // Announce the total after a rejected order, because the old price may have caused the rejection. Also announce a
  // higher total, unless the customer's own change explains it, such as another restaurant.
  return (
    rejectedTotal !== undefined ||
    (!!seenPrice && original.total > seenPrice.total && getDecisionsKey(priceInputs) === seenPrice.decisions)
  );
}

/**
 * Returns the total that the customer last saw, and the total of a rejected order. Keep both in the state when
 * requesting a new price, so that checkout notices a higher total.
 */
export function getSeenPriceState(state: TallyState): SeenPriceState {
  const { original, priceInputs, seenPrice, rejectedTotal } = state;
  // Keep the old `seenPrice` if no newer total is known, or if the customer hasn't seen the newer total.
  if (!isLatestPrice(state) || !priceInputs || original.total === undefined || isTotalUnannounced(state))
    return { seenPrice, rejectedTotal };
  return { seenPrice: { total: original.total, decisions: getDecisionsKey(priceInputs) } };
}
