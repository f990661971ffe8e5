/*
 * Describes the inputs of the payment forms and picks the ones that a session needs. `layoutOf`
 * chooses by payment type first and by brand second, and `formPage` renders the fields in the
 * order returned. A field's `name` is also the key of its submitted value and of its value in the
 * samples, so renaming one means changing those too.
 */
import { EPaymentTypeInit } from '@corvane/core/domain';
import type { FormSession } from './hostedForms';

/** The form shows `problem` if the input doesn't match `pattern`. */
export type Field = { name: string; label: string; pattern: string; problem: string; isHalfWidth?: boolean };

const name: Field = { name: 'name', label: 'Name on card', pattern: '.*\\S.*', problem: 'Enter the name on the card.' };
/**
 * A space may follow each digit, so "4111 1111 1111 1111" matches. The submit route removes the
 * spaces.
 */
const number: Field = {
  name: 'number',
  label: 'Card number',
  pattern: '(\\d ?){15,16}',
  problem: 'Enter the 15 or 16 digits of the card.',
};
/**
 * The slash is optional: "12/35" and "1235" match, "13/35" doesn't.
 */
const expiry: Field = {
  name: 'expiry',
  label: 'Expiration (MM/YY)',
  pattern: '(0[1-9]|1[0-2])/?\\d\\d',
  problem: 'Enter month and year.',
  isHalfWidth: true,
};
const securityCode: Field = {
  name: 'securityCode',
  label: 'Security code',
  pattern: '\\d{3,4}',
  problem: 'Enter 3 or 4 digits.',
  isHalfWidth: true,
};
const postalCode: Field = { name: 'postalCode', label: 'Postal code', pattern: '\\d{5}', problem: 'Enter 5 digits.' };
const pin: Field = { name: 'pin', label: 'PIN', pattern: '\\d{8}', problem: 'Enter the 8 digits of the PIN.' };

export const isNobixForm = ({ brand }: FormSession) => brand === 'NOBIX';

/** `height` is the height that the form reports to the app. */
export function layoutOf(session: FormSession): { fields: Field[]; height: number } {
  if (session.paymentType === EPaymentTypeInit.CARD_ON_FILE) return { fields: [securityCode], height: 168 };
  if (session.paymentType === EPaymentTypeInit.GIFT_CARD) return { fields: [number, pin], height: 360 };
  const fields = [number, expiry, securityCode, postalCode];
  return isNobixForm(session) ? { fields: [name, ...fields], height: 580 } : { fields, height: 462 };
}
