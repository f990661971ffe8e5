import { jwtDecode } from 'jwt-decode';

export type TokenClaims = Record<string, unknown>;

/** Returns the token's claims, without checking its signature. Throws if the string isn't a JWT. */
export const decodeToken = (token: string): TokenClaims => jwtDecode<TokenClaims>(token);
