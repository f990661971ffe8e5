import type { OrderRecord } from '../../domain/records/order';

/** True if both orders have the same confirmation number. False if they have none. */
export const haveSameOrderNumber = (a: OrderRecord, b: OrderRecord) =>
  a.confirmationNumber !== undefined && a.confirmationNumber === b.confirmationNumber;

/**
 * True if both records are of the same order. Compares `idempotentId` if both have one, and otherwise the confirmation
 * numbers.
 */
export const isSameOrder = (a: OrderRecord, b: OrderRecord) =>
  a.idempotentId && b.idempotentId ? a.idempotentId === b.idempotentId : haveSameOrderNumber(a, b);
