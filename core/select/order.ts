export * from './order/instructions';
export * from './order/orders';
