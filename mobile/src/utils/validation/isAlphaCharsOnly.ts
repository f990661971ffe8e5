import { z } from 'zod';
import { alphaCharsWithSpecialSymbolsRegexp } from '../../config/constants/inputPatterns';

export const isAlphaCharsOnly = (message: string, stored = '') =>
  z.refine<string>(
    // Accept `stored`, so that a customer with an unusual name in the profile can submit the form.
    (text) => text === '' || text === stored.trim() || alphaCharsWithSpecialSymbolsRegexp.test(text),
    message,
  );
