import { TokenError } from 'expo-auth-session';
import { IdentityError } from './IdentityError';

const PROVIDER_TIME_LIMIT_MS = 10_000;

const UNREACHABLE = 'PROVIDER_UNREACHABLE';

/**
 * The error codes with which the provider rejects a token or an authorization code. After any other error, the customer
 * may still be signed in.
 */
const REFUSALS = ['invalid_grant', 'invalid_token', 'access_denied', 'unauthorized_client', 'login_required'];

/**
 * Creates the error for a provider that can't be reached, or whose response can't be used. This error doesn't sign the
 * customer out.
 */
export const createProviderOutage = (reason: string) => new IdentityError(UNREACHABLE, reason);

/** True for an error of `createProviderOutage`. The customer may still be signed in. */
export const isProviderOutage = (error: unknown) => error instanceof IdentityError && error.code === UNREACHABLE;

/**
 * Resolves with the provider's response. Rejects with a `TokenError` if the provider rejects the token or the code
 * (`REFUSALS`). After any other error, or without a response in time, rejects with an outage error.
 */
export async function callProvider<Answer>(request: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), PROVIDER_TIME_LIMIT_MS);
  });
  try {
    return await Promise.race([request, limit]);
  } catch (error) {
    if (error instanceof TokenError && REFUSALS.includes(error.code)) throw error;
    throw createProviderOutage(error instanceof Error ? error.message : 'No usable answer');
  } finally {
    clearTimeout(timer);
  }
}
