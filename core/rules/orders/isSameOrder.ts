import type { OrderRecord } from '../../domain/records/order';

export const haveSameOrderNumber = (a: OrderRecord, b: OrderRecord) =>
  a.confirmationNumber !== undefined && a.confirmationNumber === b.confirmationNumber;

export const isSameOrder = (a: OrderRecord, b: OrderRecord) =>
  a.idempotentId && b.idempotentId ? a.idempotentId === b.idempotentId : haveSameOrderNumber(a, b);
