import { buildValues } from '../build/buildValues';

/**
 * A call that the app has made to an outside service, such as analytics. A stand-in replaces the service and records
 * the call.
 */
export type ServiceCall = { service: string; operation: string; args: unknown[] };

declare global {
  /** The app's latest calls to outside services, the oldest first. Global, so that browser tests can read them. */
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

/**
 * Returns a function that records the app's calls to the outside service named `service`. In production builds, that
 * function does nothing.
 */
export function createCallRecorder(service: string) {
  return (operation: string, ...args: unknown[]): void => {
    if (buildValues.ENV === 'prod') return;
    const call = { service, operation, args };
    globalThis.serviceCalls ??= [];
    if (globalThis.serviceCalls.push(call) > KEPT_CALLS) globalThis.serviceCalls.shift();
    if (__DEV__ && process.env.NODE_ENV !== 'test') print(call);
  };
}
