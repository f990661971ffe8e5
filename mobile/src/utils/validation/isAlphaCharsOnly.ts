import { z } from 'zod';
import { alphaCharsWithSpecialSymbolsRegexp } from '../../config/constants/inputPatterns';

/** The characters of a name: `z.string().check(isAlphaCharsOnly(message))`. The empty and the stored text pass. */
export const isAlphaCharsOnly = (message: string, stored = '') =>
  z.refine<string>(
    (text) => text === '' || text === stored.trim() || alphaCharsWithSpecialSymbolsRegexp.test(text),
    message,
  );
