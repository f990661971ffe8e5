import { buildValues } from '../build/buildValues';

/** A call to an outside service, which a stand-in replaces. */
export type ServiceCall = { service: string; operation: string; args: unknown[] };

declare global {
  /** The latest calls, the oldest first. Global, so that browser tests can read them. */
  var serviceCalls: ServiceCall[] | undefined;
}

const KEPT_CALLS = 1000;
const UNPRINTABLE = /key$|token|secret|signature|latitude|longitude|deviceLocation|email|phone/i;

function print({ service, operation, args }: ServiceCall): void {
  const hidesAll = args.some((arg) => typeof arg === 'string' && UNPRINTABLE.test(arg));
  const text = JSON.stringify(hidesAll ? args.slice(0, 1) : args, (name, value) =>
    UNPRINTABLE.test(name) ? '…' : value,
  );
  console.debug(`[${service}] ${operation} ${text}`);
}

/** In production builds, the returned function does nothing. */
export function createCallRecorder(service: string) {
  return (operation: string, ...args: unknown[]): void => {
    if (buildValues.ENV === 'prod') return;
    const call = { service, operation, args };
    globalThis.serviceCalls ??= [];
    if (globalThis.serviceCalls.push(call) > KEPT_CALLS) globalThis.serviceCalls.shift();
    if (__DEV__ && process.env.NODE_ENV !== 'test') print(call);
  };
}
