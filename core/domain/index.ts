// The second entry of the core. It loads in plain Node: nothing here may import the platform or React Native.

export * from './constants/fulfillment';
export * from './constants/intervals';
export * from './constants/nutrition';
export * from './constants/orderStatusSets';
export * from './constants/paymentForms';
export * from './constants/requests';
export * from './enums/account';
export * from './enums/content';
export * from './enums/errors';
export * from './enums/loyalty';
export * from './enums/menu';
export * from './enums/modifiers';
export * from './enums/offers';
export * from './enums/orders';
export * from './enums/payments';
export * from './enums/places';
export * from './enums/pricing';
export * from './enums/requestCache';
export * from './enums/stores';
export * from './ResponseError';
