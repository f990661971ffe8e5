import { type ConsentPurpose, subscribeToConsent } from '@corvane/core';
import { useEffect, useState } from 'react';

/**
 * Returns whether the app may use data for a purpose, such as advertising. Returns `undefined` until the app knows
 * this.
 */
export function useConsent(purpose: ConsentPurpose): boolean | undefined {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => subscribeToConsent(purpose, setIsAllowed), [purpose]);
  return isAllowed;
}
