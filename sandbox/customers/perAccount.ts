import type { Account } from '../identity/accounts';

/** This customer already has past orders, saved cards and favorites. */
export const SAMPLE_CUSTOMER_EMAIL = 'alex@example.com';

/** Keeps one value for each account. Call the returned function with an account to get its value. */
export function perAccount<Value>(create: (account: Account, isSample: boolean) => Value) {
  const values = new Map<string, Value>();
  return (account: Account): Value => {
    // Create the value late, because it can depend on the sandbox's time, which tests may set first.
    const value = values.get(account.id) ?? create(account, account.email === SAMPLE_CUSTOMER_EMAIL);
    values.set(account.id, value);
    return value;
  };
}
