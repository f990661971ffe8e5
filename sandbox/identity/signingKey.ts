import { generateKeyPairSync } from 'node:crypto';

/** Created at run time, so that the repository contains no key. */
export const signingKey = generateKeyPairSync('ec', { namedCurve: 'P-256' });

/** The name of the back end in access tokens (`aud`). The back end rejects tokens with any other audience. */
export const AUDIENCE = 'mobile-exp-api';
