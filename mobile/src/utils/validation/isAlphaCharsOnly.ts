import { z } from 'zod';
import { alphaCharsWithSpecialSymbolsRegexp } from '../../config/constants/inputPatterns';

/**
 * Checks the characters of a name: `z.string().check(isAlphaCharsOnly(message))`. An empty string and the `stored` name
 * are always valid.
 */
export const isAlphaCharsOnly = (message: string, stored = '') =>
  z.refine<string>(
    (text) => text === '' || text === stored.trim() || alphaCharsWithSpecialSymbolsRegexp.test(text),
    message,
  );
