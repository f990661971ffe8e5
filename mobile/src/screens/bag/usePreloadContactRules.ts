import { useEffect } from 'react';
import { nameRule, phoneRule } from '../../utils/validation/personRules';

/** The delay before the validation rules load, so that they don't slow down the first render of the bag. */
const LOAD_AFTER_MS = 500;

function runContactRules() {
  nameRule('', { missing: '', tooLong: '' }).safeParse('');
  phoneRule({ missing: '', incorrect: '' }).safeParse('');
}

/**
 * Loads the validation rules for contact details while the customer reads the bag. Otherwise they would delay the
 * opening of checkout.
 */
export function usePreloadContactRules(): void {
  useEffect(() => {
    const timer = setTimeout(runContactRules, LOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
