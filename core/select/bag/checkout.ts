import { type ContactDetails, mapContactFields } from '../../domain/constants/contactFields';
import { EOrderOption } from '../../domain/enums/orders';
import { DEFAULT_PICKUP_INSTRUCTIONS } from '../../rules/orders/handOver';
import type { RootState } from '../../store/RootState';
import { derive } from '../derive';
import { customerInfo, isLoggedIn } from '../user/customer';
import { orderOption } from '../user/delivery';

/** What the customer has entered at checkout. The tip and the time are in the slice `checkout`. */
export const checkout = (state: RootState) => state.bag.checkout;

/** From a member's profile or a guest's input. Despite the name, checkout doesn't always require the phone number. */
export const requiredCheckout = derive(
  [isLoggedIn, customerInfo, checkout],
  (isSignedIn, customer, typed): Partial<ContactDetails> =>
    isSignedIn ? customer : mapContactFields((field) => typed[field]),
);

/** Trimmed, because phones add a space after each word that they suggest. */
export const customDropOffInstruction = (state: RootState): string => checkout(state).instructions?.trim() ?? '';

/** The customer's note for the driver, or default texts about the pickup. Sent with each price request. */
export const instructions = derive([orderOption, customDropOffInstruction], (option, typed) =>
  option === EOrderOption.DELIVERY ? [typed] : DEFAULT_PICKUP_INSTRUCTIONS,
);
