import { AccountType, type AddAccountRequest } from '@corvane/core';
import type { CardToken } from './readFormMessage';

type Choices = { sessionKey: string; nickname: string; preferred: boolean };

/**
 * Returns the body of the request that saves a card in the customer's wallet. The customer has entered the card in
 * Fiserv's form.
 */
export function accountOfCard({ tokenId, credit }: CardToken, { sessionKey, ...choices }: Choices): AddAccountRequest {
  const { billingAddress: enteredAddress, ...card } = credit ?? {};
  const { country: _, ...billingAddress } = enteredAddress ?? {};
  return {
    sessionKey,
    account: { accountType: AccountType.CARD, paymentCard: { ...card, ...choices, cardToken: tokenId } },
    billingAddress,
  };
}
