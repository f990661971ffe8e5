import { useEffect } from 'react';
import { nameRule, phoneRule } from '../../utils/validation/personRules';

const LOAD_AFTER_MS = 500;

function runContactRules() {
  nameRule('', { missing: '', tooLong: '' }).safeParse('');
  phoneRule({ missing: '', incorrect: '' }).safeParse('');
}

/**
 * Runs the validation rules for contact details once while the customer reads the bag. The first run is slow and would
 * delay checkout.
 */
export function usePreloadContactRules(): void {
  useEffect(() => {
    // Don't run the rules at once, because this would slow down the opening of the bag.
    const timer = setTimeout(runContactRules, LOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
