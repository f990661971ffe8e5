import { EOfferStatuses } from '../domain/enums/offers';
import { EFacilityStatus } from '../domain/enums/stores';
import type { BagLine } from '../domain/records/bagLine';
import type { MenuProduct, MenuProducts } from '../domain/records/menu';
import type { Offer } from '../domain/records/offer';
import type { OrderRecord } from '../domain/records/order';
import type { StoreInfo } from '../domain/records/store';

// The functions in this file return simple, valid records. Pass only the fields that matter in your test.

export const aProduct = (fields: Partial<MenuProduct> = {}): MenuProduct => ({
  id: 'burger',
  displayName: 'Burger',
  defaultPrice: 5,
  isAvailable: true,
  isSaleable: true,
  isVisible: true,
  ...fields,
});

export const productsOf = (...products: MenuProduct[]): MenuProducts =>
  Object.fromEntries(products.map((product) => [product.id, product]));

export const aBagLine = (fields: Partial<BagLine> = {}): BagLine => ({
  lineItemId: 101,
  productId: 'burger',
  price: 5,
  quantity: 1,
  ...fields,
});

/** Returns a restaurant, not a Redux store. */
export const aStore = (fields: Partial<StoreInfo> = {}): StoreInfo => ({
  storeId: '1',
  displayName: 'Main Street',
  facilityStatus: EFacilityStatus.OPEN,
  storeTimezone: 'America/Chicago',
  orderAheadAvailable: true,
  ...fields,
});

export const anOffer = (fields: Partial<Offer> = {}): Offer => ({
  id: 'offer',
  userOfferId: 'my-offer',
  name: 'An offer',
  status: EOfferStatuses.ACTIVE,
  ...fields,
});

export const anOrder = ({ orderId = '1', ...fields }: Partial<OrderRecord> = {}): OrderRecord => ({
  orderId,
  confirmationNumber: orderId,
  ...fields,
});
