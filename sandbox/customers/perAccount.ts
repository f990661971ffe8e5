import type { Account } from '../identity/accounts';

export const SAMPLE_CUSTOMER = 'alex@example.com';

/** Keeps one value for each account. It is made on first use, so that sample dates count from the sandbox's clock. */
export function perAccount<Value>(create: (account: Account, isSample: boolean) => Value) {
  const values = new Map<string, Value>();
  return (account: Account): Value => {
    const value = values.get(account.id) ?? create(account, account.email === SAMPLE_CUSTOMER);
    values.set(account.id, value);
    return value;
  };
}
