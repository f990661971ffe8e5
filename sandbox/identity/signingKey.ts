import { generateKeyPairSync } from 'node:crypto';

/** The key that signs tokens. It is created at each start, so that the repository contains no key. */
export const signingKey = generateKeyPairSync('ec', { namedCurve: 'P-256' });

export const AUDIENCE = 'mobile-exp-api';
