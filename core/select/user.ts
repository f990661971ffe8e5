export * from './user/autoDiscounts';
export * from './user/chosenStore';
export * from './user/customer';
export * from './user/delivery';
export * from './user/loyalty';
export * from './user/offers';
export * from './user/tipping';
export * from './user/wallet';
