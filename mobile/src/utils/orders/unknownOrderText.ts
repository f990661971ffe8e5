import { t } from '../../locales/t';

/**
 * What to tell a customer whose order may have been placed. The app asks for an order that it remembers before it sends
 * another one; a sign-out makes it forget, and then only the customer can look.
 */
export const unknownOrderText = (isRemembered = true) =>
  t(isRemembered ? 'checkout.networkErrorDescription' : 'checkout.forgottenOrderDescription');
