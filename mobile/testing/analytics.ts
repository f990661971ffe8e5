import type { ConsentRecord } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import type { IProductData } from '../src/analytics/productData/getProductDataFiller';

/**
 * Stores the customer's answer to the privacy question. With `{ analytics: false }`, the customer doesn't allow
 * analytics.
 */
export const setSavedConsent = (purposes: ConsentRecord['purposes']) =>
  phone.keyValues.set('consent', JSON.stringify({ purposes }));

/** Waits a moment, so that the app can send its pending analytics events. */
export const waitForAnalyticsEvents = () => new Promise<void>((resolve) => setTimeout(resolve));

/** Creates the data that analytics events contain about a product. `fields` replaces some of its default values. */
export const aProductData = (fields: Partial<IProductData> = {}): IProductData => ({
  id: 'burger',
  name: 'Burger',
  price: 5,
  quantity: 1,
  categoryName: 'Mains',
  isLoggedIn: true,
  sideName: '',
  sideCategory: '',
  sideSize: '',
  drinkName: '',
  drinkCategory: '',
  drinkSize: '',
  comboSize: '',
  toppings: '',
  condiments: '',
  sauces: '',
  listName: '',
  ...fields,
});
