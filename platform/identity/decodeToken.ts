import { jwtDecode } from 'jwt-decode';

/** A token's data by name, such as `exp`, the time at which the token expires. */
export type TokenClaims = Record<string, unknown>;

/** Returns the token's claims, without checking its signature. Throws if the string isn't a JWT. */
export const decodeToken = (token: string): TokenClaims => jwtDecode<TokenClaims>(token);
