export * from './order/instructions';
export * from './order/orders';
export * from './order/paymentStage';
