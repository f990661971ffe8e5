import type { CallError } from '@corvane/core';
import { chooseFailureReaction } from './chooseFailureReaction';

const OPEN = { hasPendingOrder: false, isCheckoutOpen: true };
const unconfirmed = { status: 'CUSTOM_ERROR', error: '', isSignInUnconfirmed: true } as CallError;
const refusedFor = (code: string) => ({ status: 400, data: { code } }) as CallError;

test.each([
  ['offer to order as guest', unconfirmed, OPEN],
  ['offer to order as guest', unconfirmed, { ...OPEN, isCheckoutOpen: false }],
  ['open error page', unconfirmed, { ...OPEN, hasPendingOrder: true }],
  ['ask for new time', refusedFor('INVALID_PICKUP_TIME'), OPEN],
  ['show toast', refusedFor('INVALID_PICKUP_TIME'), { ...OPEN, isCheckoutOpen: false }],
  ['ask for new price', refusedFor('EXCEEDED_MAX_ORDER_AMOUNT'), OPEN],
  ['open error page', refusedFor('PAYMENT_FAILED'), OPEN],
  ['open error page', undefined, OPEN],
] as const)('%s', (answer, error, situation) => {
  expect(chooseFailureReaction(error, situation)).toBe(answer);
});
