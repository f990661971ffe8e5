import { polyfillCrypto } from '@corvane/platform';

// `main.ts` loads this file in development builds only.

// Another device may open the app over http, and browsers then lack some `crypto` functions.
polyfillCrypto();

// React Navigation warns about callbacks in route params. They do no harm, because the app never saves the params.
const { warn } = console;
console.warn = (...args) => /^Non-serializable values were found/.test(args[0]) || warn(...args);
