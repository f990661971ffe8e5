import { EOrderOption } from '../../domain/enums/orders';
import type { RootState } from '../../store/RootState';
import { derive } from '../derive';
import { customerInfo, isLoggedIn } from '../user/customer';
import { orderOption } from '../user/delivery';

const PICKUP_INSTRUCTIONS = [
  'Look for your name at the online order shelf in the lobby',
  'If you don’t see your order, ask a team member',
  'If the lobby is closed, proceed to the drive-thru',
];

export const checkout = (state: RootState) => state.bag.checkout;

/** Whom the order is for: the signed-in customer, or what a guest has typed. */
export const requiredCheckout = derive(
  [isLoggedIn, customerInfo, checkout],
  (isSignedIn, customer, { firstName, lastName, email, phoneNumber }) =>
    isSignedIn ? customer : { firstName, lastName, email, phoneNumber },
);

export const instructions = derive([orderOption, (state) => checkout(state).instructions], (option, typed) =>
  option === EOrderOption.DELIVERY ? [typed ?? ''] : PICKUP_INSTRUCTIONS,
);
