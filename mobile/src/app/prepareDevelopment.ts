import { polyfillCrypto } from '@corvane/platform';

// Runs first in a development build, and is no part of any other.

polyfillCrypto();

// Modal screens get their callbacks as route parameters; the navigation state is never stored.
const { warn } = console;
console.warn = (...args) => /^Non-serializable values were found/.test(args[0]) || warn(...args);
