import { BRAND_IDS } from '../../../config/brandIds';
import type { TextKey } from '../../../locales/TextKey';

type Card = {
  brand: string;
  orderAheadAvailable: boolean;
  /** From the restaurant's status. */
  isOrderAvailable: boolean;
  /** Only set if the list was opened to choose a restaurant for deals. */
  offers?: readonly { isRedeemableOnline?: boolean }[];
  isFavoriteCard?: boolean;
};

/** With "noDeals", a message replaces the button, because the customer has no deals for this restaurant. */
export type OrderAction = { kind: 'primary' | 'secondary' | 'noDeals'; text: TextKey };

const VIEW_DEALS = 'deals.selectLocation.viewDeals';

function primaryText({ brand, orderAheadAvailable, isOrderAvailable, offers }: Card): TextKey | undefined {
  if (!isOrderAvailable) return undefined;
  if (brand === BRAND_IDS.Nobix) return 'storesList.orderNow';
  if (brand === BRAND_IDS.ZAQ) {
    const isAvailable = offers ? offers.some((offer) => offer.isRedeemableOnline) : orderAheadAvailable;
    return isAvailable ? 'storesList.pickupOrder' : undefined;
  }
  if (!orderAheadAvailable || offers?.length === 0) return undefined;
  return offers ? VIEW_DEALS : 'storesList.pickup';
}

export function orderActionOf(card: Card): OrderAction {
  const text = primaryText(card);
  if (text) return { kind: 'primary', text };
  if (card.offers?.length === 0 && card.brand !== BRAND_IDS.ZAQ) {
    return { kind: 'noDeals', text: 'deals.selectLocation.noDeals' };
  }
  if (card.offers) return { kind: 'secondary', text: VIEW_DEALS };
  return { kind: 'secondary', text: card.isFavoriteCard ? 'favorite.viewMenu' : 'storesList.viewMenu' };
}
