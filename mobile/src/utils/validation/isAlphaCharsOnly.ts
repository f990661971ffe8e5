import { z } from 'zod';
import { alphaCharsWithSpecialSymbolsRegexp } from '../../config/constants/inputPatterns';

/**
 * Returns a zod check that fails with `message` if a text contains anything but letters, spaces, dashes, periods and
 * apostrophes. `stored`, the profile's name, always passes.
 */
export const isAlphaCharsOnly = (message: string, stored = '') =>
  z.refine<string>(
    // Accept `stored`. Otherwise, a customer with an unusual name in the profile couldn't submit the form.
    (text) => text === '' || text === stored.trim() || alphaCharsWithSpecialSymbolsRegexp.test(text),
    message,
  );
