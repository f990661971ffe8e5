import type { Account } from '../identity/accounts';

/** The e-mail address of the sample customer, who already has past orders, saved cards and favorites. */
export const SAMPLE_CUSTOMER = 'alex@example.com';

/**
 * Returns a function that returns an account's own value, such as its saved cards. `create` makes this value when it is
 * first needed, so that dates in the sample data are relative to the sandbox's clock at that time.
 */
export function perAccount<Value>(create: (account: Account, isSample: boolean) => Value) {
  const values = new Map<string, Value>();
  return (account: Account): Value => {
    const value = values.get(account.id) ?? create(account, account.email === SAMPLE_CUSTOMER);
    values.set(account.id, value);
    return value;
  };
}
