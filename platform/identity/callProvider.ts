import { TokenError } from 'expo-auth-session';
import { IdentityError } from './IdentityError';

const PROVIDER_TIME_LIMIT_MS = 10_000;

const UNREACHABLE = 'PROVIDER_UNREACHABLE';

/**
 * The error codes with which the provider rejects a token or an authorization code. Any other error counts as an
 * outage, which doesn't sign the customer out.
 */
const REFUSALS = ['invalid_grant', 'invalid_token', 'access_denied', 'unauthorized_client', 'login_required'];

/**
 * Creates an error that doesn't sign the customer out. Throw it if the credentials can't be checked at the moment, for
 * example because the provider can't be reached.
 */
export const createProviderOutage = (reason: string) => new IdentityError(UNREACHABLE, reason);

/** True for an error of `createProviderOutage`. Don't sign the customer out because of it. */
export const isProviderOutage = (error: unknown) => error instanceof IdentityError && error.code === UNREACHABLE;

/**
 * Resolves with the provider's response. If the provider rejects the token or the authorization code, rejects with a
 * `TokenError`. After any other error or a timeout, rejects with an error of `createProviderOutage`.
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
