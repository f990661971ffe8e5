import { createContext, runInContext } from 'node:vm';

/** Replaces JavaScript's built-in functions, to read the source code of each function that calls them. */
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

/** Runs a web view's script in a hostile page, and returns the source code that the page could steal. */
export function readByForeignPage(script: string): string[] {
  const page = createContext({ location: { origin: 'https://evil.example', host: 'evil.example' }, URL });
  runInContext(REPLACE_ALL, page);
  runInContext(script, page);
  return [...page.read];
}
