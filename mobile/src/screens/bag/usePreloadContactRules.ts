import { useEffect } from 'react';
import { nameRule, phoneRule } from '../../utils/validation/personRules';

const LOAD_AFTER_MS = 500;

function runContactRules() {
  nameRule('', { missing: '', tooLong: '' }).safeParse('');
  phoneRule({ missing: '', incorrect: '' }).safeParse('');
}

/** The first run of the validation rules is slow, and would otherwise delay checkout. */
export function usePreloadContactRules(): void {
  useEffect(() => {
    // Running the rules at once would slow down the opening of the bag.
    const timer = setTimeout(runContactRules, LOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
