import { jwtDecode } from 'jwt-decode';

export type TokenClaims = Record<string, unknown>;

/** Reads the claims without checking the signature; throws when the text is no signed token. */
export const decodeToken = (token: string): TokenClaims => jwtDecode<TokenClaims>(token);
