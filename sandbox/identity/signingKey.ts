import { generateKeyPairSync } from 'node:crypto';

/** Made anew for each run, so no key stands in the repository. */
export const signingKey = generateKeyPairSync('ec', { namedCurve: 'P-256' });

export const AUDIENCE = 'mobile-exp-api';
