import { generateKeyPairSync } from 'node:crypto';

/** The key that signs tokens. It is created at each start, so that the repository contains no key. */
export const signingKey = generateKeyPairSync('ec', { namedCurve: 'P-256' });

/** The back end, as access tokens name it. It rejects tokens for any other audience. */
export const AUDIENCE = 'mobile-exp-api';
