import { polyfillCrypto } from '@corvane/platform';

// `main.ts` loads this file in development builds only.

// In development, another device may open the app over http. Without https, browsers lack some `crypto` functions.
polyfillCrypto();

// Hides React Navigation's warning about callbacks in route parameters. The callbacks do no harm, because the app never
// saves the navigation state.
const { warn } = console;
console.warn = (...args) => /^Non-serializable values were found/.test(args[0]) || warn(...args);
