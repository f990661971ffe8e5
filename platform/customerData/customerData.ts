import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('customerData');

/** Something that a customer does with products, such as adding them to the bag. */
export type CommerceEvent = {
  action: 'viewDetail' | 'addToCart' | 'checkout' | 'purchase';
  products: { name: string; sku: string; price: number; quantity: number }[];
  attributes?: object;
  transaction?: { id: string; revenue: string };
};

/** The stand-in for a service that collects customer data for marketing. It sends nothing. */
export const customerData = {
  login: async (identity: { customerId: string }) => record('login', identity),
  logout: async () => record('logout'),
  logCustomEvent: async (name: string, attributes?: object) => record('logCustomEvent', name, attributes),
  logCommerceEvent: async (event: CommerceEvent) => record('logCommerceEvent', event),
  setUserAttribute: async (name: string, value: unknown) => record('setUserAttribute', name, value),
};
