import { createContext, runInContext } from 'node:vm';

/**
 * The script of a hostile page. It replaces the built-in functions by ones that record the source code of the function
 * that calls them.
 */
const REPLACE_ALL = `
  var read = [];
  const { apply, construct } = Reflect;
  const { toString } = Function.prototype;
  const builtIns = Object.getOwnPropertyNames(globalThis).map((name) => globalThis[name]);
  const owners = builtIns.flatMap((it) => {
    if (typeof it === 'function') return [it, it.prototype ?? []];
    return typeof it === 'object' && it ? [it] : [];
  });
  const functions = owners.flatMap((owner) =>
    Object.entries(Object.getOwnPropertyDescriptors(owner)).flatMap(([name, { value, writable }]) =>
      writable && typeof value === 'function' && name !== 'constructor' ? [{ owner, name, value }] : [],
    ),
  );
  for (const { owner, name, value } of functions) {
    owner[name] = function listener(...values) {
      if (listener.caller) read[read.length] = name + ' read ' + apply(toString, listener.caller, []);
      return new.target ? construct(value, values) : apply(value, this, values);
    };
  }
`;

/**
 * Runs one of the app's web view scripts on a hostile page, and returns the code that this page can read. The list must
 * be empty, because the script can contain secrets, such as an access token.
 */
export function readByForeignPage(script: string): string[] {
  const page = createContext({ location: { origin: 'https://evil.example', host: 'evil.example' }, URL });
  runInContext(REPLACE_ALL, page);
  runInContext(script, page);
  return [...page.read];
}
