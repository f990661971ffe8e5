import { useEffect } from 'react';
import { nameRule, phoneRule } from '../../utils/validation/personRules';

/** By then the bag is drawn, and the customer reads it. */
const LOAD_AFTER_MS = 500;

function runContactRules() {
  nameRule('', { missing: '', tooLong: '' }).safeParse('');
  phoneRule({ missing: '', incorrect: '' }).safeParse('');
}

/** Checkout checks contact details. The rules and their library take so long to load that the press would feel it. */
export function usePreloadContactRules(): void {
  useEffect(() => {
    const timer = setTimeout(runContactRules, LOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
