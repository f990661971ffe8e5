import { randomUUID } from 'node:crypto';
import { jwtVerify, SignJWT } from 'jose';
import { BRANDS, type Brand } from '../brand';
import { Refusal } from '../http/Refusal';
import { AUDIENCE, signingKey } from './signingKey';

/** Each brand has its own accounts. */
export type Account = {
  id: string;
  brand: Brand;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  /** True from the sign-up until the customer signs in again. */
  isNew: boolean;
};

const SAMPLE_PEOPLE = [
  { email: 'alex@example.com', firstName: 'Alex', lastName: 'Rivera' },
  { email: 'sam@example.com', firstName: 'Sam', lastName: 'Okafor' },
  { email: 'jo@example.com', firstName: '', lastName: '' },
];

/** The claim (field) of an access token that contains the grant id. Each sign-in creates a new grant. */
export const GRANT_CLAIM = 'grant';

/** This claim contains the token's version. After `changeKeys`, tokens with an older version are invalid. */
export const TOKEN_VERSION_CLAIM = 'key';

export type Accounts = ReturnType<typeof createAccounts>;

export function createAccounts() {
  const all: Account[] = BRANDS.flatMap((brand) =>
    SAMPLE_PEOPLE.map((person) => {
      const id = `${brand}-${person.email.split('@')[0]}`.toLowerCase();
      return { ...person, id, brand, password: 'sandbox', isNew: false };
    }),
  );
  /** Account ids, keyed by grant id. */
  const sessions = new Map<string, string>();

  let presentKey = 1;

  const byId = (id: string | undefined) => all.find((account) => account.id === id);
  const byEmail = (brand: Brand, email: string) =>
    all.find((account) => account.brand === brand && account.email === email.toLowerCase());

  /** Throws a 404 if there is no such account. */
  function named(brand: Brand, email: string): Account {
    const account = byEmail(brand, email);
    if (!account) throw new Refusal(404, 'NOT_FOUND', `${brand} has no account ${email}`);
    return account;
  }

  return {
    byId,
    byEmail,
    allOf: (brand: Brand) => all.filter((account) => account.brand === brand),
    named,
    add(details: Omit<Account, 'id' | 'isNew'>): Account {
      const account = { ...details, email: details.email.toLowerCase(), id: randomUUID(), isNew: true };
      all.push(account);
      return account;
    },
    openSession: (grantId: string, accountId = '') => void sessions.set(grantId, accountId),
    hasSession: (grantId: string) => sessions.has(grantId),
    /** Signs the customer out on all devices. The password stays valid. */
    endSessions(brand: Brand, email: string): void {
      const { id } = named(brand, email);
      for (const [grantId, accountId] of sessions) if (accountId === id) sessions.delete(grantId);
    },
    presentKey: () => presentKey,
    /** Invalidates the access tokens of all customers. Their sessions stay valid, so the app can get new tokens. */
    changeKeys: () => void presentKey++,
    async ownerOfToken(token: string): Promise<Account | undefined> {
      const verified = await jwtVerify(token, signingKey.publicKey, { audience: AUDIENCE }).catch(() => undefined);
      const { sub, [GRANT_CLAIM]: grantId, [TOKEN_VERSION_CLAIM]: key = presentKey } = verified?.payload ?? {};
      const isValid = key === presentKey && (grantId === undefined || sessions.has(String(grantId)));
      return isValid ? byId(sub) : undefined;
    },
    /** For testers who call the back end without signing in. The token stays valid until the sandbox stops. */
    tokenFor: (brand: Brand, email = 'alex@example.com'): Promise<string> =>
      new SignJWT({ sub: byEmail(brand, email)?.id, aud: AUDIENCE })
        .setProtectedHeader({ alg: 'ES256' })
        .sign(signingKey.privateKey),
  };
}
