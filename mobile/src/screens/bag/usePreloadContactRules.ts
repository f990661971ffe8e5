import { useEffect } from 'react';
import { nameRule, phoneRule } from '../../utils/validation/personRules';

/** The delay before the rules load, so that they don't slow down the first render of the bag. */
const LOAD_AFTER_MS = 500;

function runContactRules() {
  nameRule('', { missing: '', tooLong: '' }).safeParse('');
  phoneRule({ missing: '', incorrect: '' }).safeParse('');
}

/**
 * Loads the rules for contact details, with their library, while the customer reads the bag. Otherwise checkout would
 * load them, and open noticeably later.
 */
export function usePreloadContactRules(): void {
  useEffect(() => {
    const timer = setTimeout(runContactRules, LOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
