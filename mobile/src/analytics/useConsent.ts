import { type ConsentPurpose, subscribeToConsent } from '@corvane/core';
import { useEffect, useState } from 'react';

/**
 * Returns whether the customer allows the use of their data for a purpose, such as advertising. Returns `undefined`
 * until they have answered the question about consent.
 */
export function useConsent(purpose: ConsentPurpose): boolean | undefined {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => subscribeToConsent(purpose, setIsAllowed), [purpose]);
  return isAllowed;
}
