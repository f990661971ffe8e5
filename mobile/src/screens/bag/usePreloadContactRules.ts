import { useEffect } from 'react';
import { nameRule, phoneRule } from '../../utils/validation/personRules';

/**
 * The validation rules for checkout run once in advance, after this delay. Without this delay, the rules would slow
 * down the bag's first render.
 */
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
    const timer = setTimeout(runContactRules, LOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
