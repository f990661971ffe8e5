/*
 * Re-renders a component with the latest answer for one purpose, and subscribes anew when
 * `purpose` changes.
 */
import { type ConsentPurpose, subscribeToConsent } from '@corvane/core';
import { useEffect, useState } from 'react';

/** `undefined` until the app knows the answer. */
export function useConsent(purpose: ConsentPurpose): boolean | undefined {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => subscribeToConsent(purpose, setIsAllowed), [purpose]);
  return isAllowed;
}
