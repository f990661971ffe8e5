import { decodeToken, type TokenClaims } from '@corvane/platform';
import { fieldAt } from '../../rules/values/isRecord';

/** Tokens for the back end contain this name in the claim `aud`. */
export const AUTH0_AUDIENCE = 'mobile-exp-api';

export const isFilledString = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Returns the customer's data, such as their id. Don't correct the name, which belongs to the package's interface. */
export const geTokenMetadata = (claims: TokenClaims): unknown =>
  Object.entries(claims).find(([name]) => name.endsWith('app_metadata'))?.[1];

/** Checks that the token is for the back end and has a customer id, but not its signature or expiry. */
export function checkIsTokenValid(token: unknown): boolean {
  if (!isFilledString(token)) return false;
  try {
    const claims = decodeToken(token);
    const { aud } = claims;
    const isForBackEnd = (Array.isArray(aud) || typeof aud === 'string') && aud.includes(AUTH0_AUDIENCE);
    return isForBackEnd && isFilledString(fieldAt(geTokenMetadata(claims), 'idpCustomerId'));
  } catch {
    return false;
  }
}
