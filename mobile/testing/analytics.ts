/*
 * Helps analytics tests to save a consent answer on the fake phone, wait for events and build
 * product data.
 */
import type { ConsentRecord } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import type { IProductData } from '../src/analytics/productData/getProductDataFiller';

/** The customer's answer to the privacy question. `{ analytics: false }` forbids analytics. */
export const setSavedConsent = (purposes: ConsentRecord['purposes']) =>
  phone.keyValues.set('consent', JSON.stringify({ purposes }));

/**
 * The timer fires after promise callbacks that are already queued. With fake timers, it only
 * resolves once the test advances them.
 */
export const waitForAnalyticsEvents = () => new Promise<void>((resolve) => setTimeout(resolve));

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
