import type { Account } from '../identity/accounts';

/** The e-mail address of the customer who has sample data, such as past orders and saved cards. */
export const SAMPLE_CUSTOMER = 'alex@example.com';

/**
 * Returns a function that creates and stores a value for each account. Values are created at the first use, so that
 * their sample dates follow the sandbox's clock.
 */
export function perAccount<Value>(create: (account: Account, isSample: boolean) => Value) {
  const values = new Map<string, Value>();
  return (account: Account): Value => {
    const value = values.get(account.id) ?? create(account, account.email === SAMPLE_CUSTOMER);
    values.set(account.id, value);
    return value;
  };
}
