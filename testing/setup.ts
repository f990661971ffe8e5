import 'react-native-gesture-handler/jestSetup';
import './libraries';
import { setBuild } from './setBuild';

setBuild('Mervos');

const fetchWhileOnline: typeof fetch = (input, init) =>
  globalThis.testPhone?.isOnline === false
    ? Promise.reject(new TypeError('Network request failed'))
    : sandboxFetch(input, init);

// The preset swaps these for stubs and polyfills that Node's own fetch does not understand.
for (const [name, value] of Object.entries({ ...nodeGlobals, fetch: fetchWhileOnline })) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}
