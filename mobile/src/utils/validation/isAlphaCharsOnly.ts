import { z } from 'zod';
import { alphaCharsWithSpecialSymbolsRegexp } from '../../config/constants/inputPatterns';

/** The characters of a name: `z.string().check(isAlphaCharsOnly(message))`. The empty text passes. */
export const isAlphaCharsOnly = (message: string) =>
  z.refine<string>((text) => text === '' || alphaCharsWithSpecialSymbolsRegexp.test(text), message);
