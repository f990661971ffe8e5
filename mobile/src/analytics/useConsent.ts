import { type ConsentPurpose, subscribeToConsent } from '@corvane/core';
import { useEffect, useState } from 'react';

/**
 * Returns whether the app may use the customer's data for a purpose, such as advertising. Returns `undefined` until
 * this is known, for example because the customer hasn't answered the question about consent yet.
 */
export function useConsent(purpose: ConsentPurpose): boolean | undefined {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => subscribeToConsent(purpose, setIsAllowed), [purpose]);
  return isAllowed;
}
