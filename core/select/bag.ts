export * from './bag/checkout';
export * from './bag/discounts';
export * from './bag/lines';
export * from './bag/modifiers';
