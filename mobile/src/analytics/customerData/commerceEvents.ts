import {
  KETCH_OPTIONS,
  type MenuProducts,
  type OrderRecord,
  type PricedLine,
  roundPriceToString,
  type TallyResponse,
  withConsent,
} from '@corvane/core';
import { type CommerceEvent, customerData } from '@corvane/platform';
import { transformOrderItemToBagItem } from '../../utils/bag/reorder';
import { splitDiscountedUnits } from '../../utils/offers/splitDiscountedUnits';
import { callIfCustomerDataAllowed } from './customerDataGate';
import { getProductPrice } from './getProductPrice';

type Line = Omit<PricedLine, 'lineItemId'>;
/** A product that the app reports to the customer-data service (mParticle) as added to the bag. */
export type AddedLine = { displayName?: string; productId?: string; price?: number; quantity?: number };

/** The restaurant whose products are added to the bag, for the customer-data service (mParticle). */
export type MParticleStoreParams = { storeId?: string; storeName?: string; disableMParticle?: boolean };

/** The product whose page the customer has opened, for the customer-data service (mParticle). */
export type MParticleViewParams = {
  item_id: string;
  item_name: string;
  item_price: number;
  quantity: number;
  store_id?: string;
  store_name?: string;
  disableMParticle?: boolean;
};

/** The priced bag in checkout, for the customer-data service (mParticle). */
export type MParticleCheckoutParams = {
  tallyResponse?: Pick<TallyResponse, 'items' | 'discounts'>;
  allProducts?: MenuProducts;
  store_id?: string;
  storeName?: string;
  disableMParticle?: boolean;
};

/** The placed order, for the customer-data service (mParticle). */
export type MParticlePurchaseParams = {
  order?: Pick<OrderRecord, 'items' | 'discounts'>;
  allProducts?: MenuProducts;
  total?: number;
  orderId: string | number;
  store_id?: string;
  store_name?: string;
  disableMParticle?: boolean;
};

/**
 * Sends an event, such as a purchase, to the customer-data service (mParticle), if behavioral advertising is allowed.
 */
export const mParticleCommerceEvent = (event: CommerceEvent) =>
  withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, () => customerData.logCommerceEvent(event));

const sendIfAllowed = (isDisabled: boolean | undefined, buildEvent: () => CommerceEvent) =>
  callIfCustomerDataAllowed(isDisabled, () => mParticleCommerceEvent(buildEvent()));

const toProducts = ({ items, discounts }: Pick<OrderRecord, 'items' | 'discounts'> = {}, menu: MenuProducts = {}) =>
  splitDiscountedUnits(items, discounts).map((line) => ({
    name: menu[line.productId]?.displayName ?? '',
    sku: line.productId,
    price: getProductPrice(line, menu),
    quantity: line.quantity,
  }));

/** Logs in mParticle, the customer-data service, that the customer has opened a product's page ("PDP"). */
export const mParticleViewPDP = (view: MParticleViewParams) =>
  sendIfAllowed(view.disableMParticle, () => ({
    action: 'viewDetail',
    products: [{ name: view.item_name, sku: view.item_id, price: view.item_price, quantity: view.quantity }],
    attributes: { store_id: view.store_id, store_name: view.store_name },
  }));

/** Logs in mParticle, the customer-data service, that products were added to the bag. */
export const mParticleMultipleAddToCart = (
  lines: readonly AddedLine[],
  { storeId, storeName, disableMParticle }: MParticleStoreParams,
) =>
  sendIfAllowed(disableMParticle, () => ({
    action: 'addToCart',
    products: lines.map((line) => ({
      name: line.displayName ?? '',
      sku: line.productId ?? '',
      price: line.price ?? 0,
      quantity: line.quantity || 1,
    })),
    attributes: { store_id: storeId, store_name: storeName },
  }));

/** Logs in mParticle, the customer-data service, that a product was added to the bag. */
export const mParticleAddToCart = (line: AddedLine, place: MParticleStoreParams) =>
  mParticleMultipleAddToCart([{ ...line, price: Number(roundPriceToString(line.price)) }], place);

/** Logs a reorder in mParticle, the customer-data service, with the products of the old order. */
export const mParticleReorder = (
  orderLines: readonly Line[] = [],
  allProducts: MenuProducts,
  { storeId, storeName, disableMParticle }: MParticleStoreParams,
) =>
  sendIfAllowed(disableMParticle, () => ({
    action: 'addToCart',
    products: orderLines.map((line) => ({
      name: line.description ?? '',
      sku: line.productId,
      price: getProductPrice(transformOrderItemToBagItem(line, allProducts[line.productId]), allProducts),
      quantity: line.quantity,
    })),
    attributes: { store_id: storeId, store_name: storeName, reordering_flag: 'true' },
  }));

/** Logs the start of checkout in mParticle, the customer-data service, with the bag's products and prices. */
export const mParticleCheckout = (checkout: MParticleCheckoutParams) =>
  sendIfAllowed(checkout.disableMParticle, () => ({
    action: 'checkout',
    products: toProducts(checkout.tallyResponse, checkout.allProducts),
    attributes: { store_id: checkout.store_id, store_name: checkout.storeName },
  }));

/** Logs a placed order in mParticle, the customer-data service, with the order's products and total. */
export const mParticlePurchase = (purchase: MParticlePurchaseParams) =>
  sendIfAllowed(purchase.disableMParticle, () => ({
    action: 'purchase',
    products: toProducts(purchase.order, purchase.allProducts),
    attributes: { store_id: purchase.store_id, store_name: purchase.store_name },
    transaction: { id: String(purchase.orderId), revenue: roundPriceToString(purchase.total) },
  }));
