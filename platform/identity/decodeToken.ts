import { jwtDecode } from 'jwt-decode';

/** Such as `exp`, the time at which the token expires. */
export type TokenClaims = Record<string, unknown>;

/** Doesn't check the signature. Throws if the string isn't a JWT. */
export const decodeToken = (token: string): TokenClaims => jwtDecode<TokenClaims>(token);
