import { polyfillCrypto } from '@corvane/platform';

// `main.ts` loads this file in development builds only.

polyfillCrypto();

// Hides React Navigation's warning about callbacks in route parameters. They do no harm, because the navigation state
// is never saved.
const { warn } = console;
console.warn = (...args) => /^Non-serializable values were found/.test(args[0]) || warn(...args);
