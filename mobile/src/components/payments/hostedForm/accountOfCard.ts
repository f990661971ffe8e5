import { AccountType, type AddAccountRequest } from '@corvane/core';
import type { FiservCard } from './readFormMessage';

type Choices = { sessionKey: string; nickname: string; preferred: boolean };

/** Returns the request body for saving a card from Fiserv's form. The back end calls saved cards "accounts". */
export function accountOfCard({ tokenId, credit }: FiservCard, { sessionKey, ...choices }: Choices): AddAccountRequest {
  const { billingAddress: enteredAddress, ...card } = credit ?? {};
  const { country: _, ...billingAddress } = enteredAddress ?? {};
  return {
    sessionKey,
    account: { accountType: AccountType.CARD, paymentCard: { ...card, ...choices, cardToken: tokenId } },
    billingAddress,
  };
}
