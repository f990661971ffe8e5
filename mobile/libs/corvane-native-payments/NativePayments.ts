import { type ApplePaySheet, applePaySheet } from '@corvane/platform';

const NOT_LINKED = `The native payments package does not seem to be linked. Make sure that:
- on iOS, the native dependencies were installed
- the app was rebuilt after the package was added
- the app does not run inside a generic development client`;

const missing = new Proxy({} as ApplePaySheet, {
  get() {
    throw new Error(NOT_LINKED);
  },
});

export const NativePayments = applePaySheet ?? missing;
