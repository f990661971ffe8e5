import { z } from 'zod';
import { alphaCharsWithSpecialSymbolsRegexp } from '../../config/constants/inputPatterns';

/**
 * Returns a check of a name's characters, for zod's `.check`. An empty string and `stored`, the name in the profile,
 * always pass.
 */
export const isAlphaCharsOnly = (message: string, stored = '') =>
  z.refine<string>(
    // Accept `stored`. Otherwise, a customer with an unusual name in the profile couldn't submit the form.
    (text) => text === '' || text === stored.trim() || alphaCharsWithSpecialSymbolsRegexp.test(text),
    message,
  );
