import { type ConsentPurpose, subscribeToConsent } from '@corvane/core';
import { useEffect, useState } from 'react';

/** Whether the customer allows the purpose, as it changes. It is absent while they are still to be asked. */
export function useConsent(purpose: ConsentPurpose): boolean | undefined {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => subscribeToConsent(purpose, setIsAllowed), [purpose]);
  return isAllowed;
}
