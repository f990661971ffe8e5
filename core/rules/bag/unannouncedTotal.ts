import type { TallyRequest } from '../../domain/records/tally';
import type { SeenPriceState, TallyState } from '../../store/state/tally';
import { sumOf } from '../values/lists';

/** If this key has changed, the customer expects a new total. */
export const getDecisionsKey = (order: TallyRequest): string =>
  JSON.stringify([
    order.locationId,
    order.fulfillmentType,
    order.deliveryAddress,
    order.isAsap || order.requestedDateTime,
    sumOf(order.products, ({ quantity }) => quantity),
  ]);

/** If false, the app may still have an older price. */
const isLatestPrice = ({ isSettled, error }: TallyState) => !!isSettled && !error;

/** True if the customer must be told the total before paying, for example because it has risen without their action. */
export function isTotalUnannounced(state: TallyState): boolean {
  const { original, priceInputs, seenPrice, rejectedTotal } = state;
  if (!isLatestPrice(state) || !priceInputs || original.total === undefined) return false;
  // An old price may have caused the rejection of an order, so the customer must see the new total in any case.
  return (
    rejectedTotal !== undefined ||
    (!!seenPrice && original.total > seenPrice.total && getDecisionsKey(priceInputs) === seenPrice.decisions)
  );
}

/** Keep these totals in the state when requesting a new price, so that checkout notices a higher one. */
export function getSeenPriceState(state: TallyState): SeenPriceState {
  const { original, priceInputs, seenPrice, rejectedTotal } = state;
  // Keep the old `seenPrice` if no newer total is known, or if the customer hasn't seen the newer total.
  if (!isLatestPrice(state) || !priceInputs || original.total === undefined || isTotalUnannounced(state))
    return { seenPrice, rejectedTotal };
  return { seenPrice: { total: original.total, decisions: getDecisionsKey(priceInputs) } };
}
