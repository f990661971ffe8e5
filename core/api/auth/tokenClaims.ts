import { decodeToken, type TokenClaims } from '@corvane/platform';
import { fieldAt } from '../../rules/values/isRecord';

/** The name of the back end in a token's `aud` claim, which says for which server the token was issued. */
export const AUTH0_AUDIENCE = 'mobile-exp-api';

export const isFilledString = (value: unknown): value is string => typeof value === 'string' && value !== '';

/**
 * Returns the customer's data in a decoded token, such as their id. Don't correct the function's name, because it is
 * part of the package's interface.
 */
export const geTokenMetadata = (claims: TokenClaims): unknown =>
  Object.entries(claims).find(([name]) => name.endsWith('app_metadata'))?.[1];

/**
 * True if the token was issued for the back end and contains a customer id. Doesn't check the signature or the expiry.
 */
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
