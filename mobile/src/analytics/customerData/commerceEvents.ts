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
export type AddedLine = { displayName?: string; productId?: string; price?: number; quantity?: number };

export type MParticleStoreParams = { storeId?: string; storeName?: string; disableMParticle?: boolean };

export type MParticleViewParams = {
  item_id: string;
  item_name: string;
  item_price: number;
  quantity: number;
  store_id?: string;
  store_name?: string;
  disableMParticle?: boolean;
};

export type MParticleCheckoutParams = {
  tallyResponse?: Pick<TallyResponse, 'items' | 'discounts'>;
  allProducts?: MenuProducts;
  store_id?: string;
  storeName?: string;
  disableMParticle?: boolean;
};

export type MParticlePurchaseParams = {
  order?: Pick<OrderRecord, 'items' | 'discounts'>;
  allProducts?: MenuProducts;
  total?: number;
  orderId: string | number;
  store_id?: string;
  store_name?: string;
  disableMParticle?: boolean;
};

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

export const mParticleViewPDP = (view: MParticleViewParams) =>
  sendIfAllowed(view.disableMParticle, () => ({
    action: 'viewDetail',
    products: [{ name: view.item_name, sku: view.item_id, price: view.item_price, quantity: view.quantity }],
    attributes: { store_id: view.store_id, store_name: view.store_name },
  }));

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

export const mParticleAddToCart = (line: AddedLine, place: MParticleStoreParams) =>
  mParticleMultipleAddToCart([{ ...line, price: Number(roundPriceToString(line.price)) }], place);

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

export const mParticleCheckout = (checkout: MParticleCheckoutParams) =>
  sendIfAllowed(checkout.disableMParticle, () => ({
    action: 'checkout',
    products: toProducts(checkout.tallyResponse, checkout.allProducts),
    attributes: { store_id: checkout.store_id, store_name: checkout.storeName },
  }));

export const mParticlePurchase = (purchase: MParticlePurchaseParams) =>
  sendIfAllowed(purchase.disableMParticle, () => ({
    action: 'purchase',
    products: toProducts(purchase.order, purchase.allProducts),
    attributes: { store_id: purchase.store_id, store_name: purchase.store_name },
    transaction: { id: String(purchase.orderId), revenue: roundPriceToString(purchase.total) },
  }));
