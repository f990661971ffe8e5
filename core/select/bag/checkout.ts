import { type ContactDetails, mapContactFields } from '../../domain/constants/contactFields';
import { EOrderOption } from '../../domain/enums/orders';
import { DEFAULT_PICKUP_INSTRUCTIONS } from '../../rules/orders/handOver';
import type { RootState } from '../../store/RootState';
import { derive } from '../derive';
import { customerInfo, isLoggedIn } from '../user/customer';
import { orderOption } from '../user/delivery';

/**
 * What the customer has entered at checkout, such as a guest's contact details. Stored in the slice `bag`. The slice
 * `checkout` contains the tip and the time.
 */
export const checkout = (state: RootState) => state.bag.checkout;

/**
 * The contact details for the order, from the member's profile or from a guest's input. Despite the name, checkout
 * doesn't always require the phone number.
 */
export const requiredCheckout = derive(
  [isLoggedIn, customerInfo, checkout],
  (isSignedIn, customer, typed): Partial<ContactDetails> =>
    isSignedIn ? customer : mapContactFields((field) => typed[field]),
);

/** The note for the driver, trimmed because phones add a space after each word that they suggest. */
export const customDropOffInstruction = (state: RootState): string => checkout(state).instructions?.trim() ?? '';

/**
 * The customer's note for the driver, or default texts that explain the pickup. The app sends these instructions with
 * each price request.
 */
export const instructions = derive([orderOption, customDropOffInstruction], (option, typed) =>
  option === EOrderOption.DELIVERY ? [typed] : DEFAULT_PICKUP_INSTRUCTIONS,
);
