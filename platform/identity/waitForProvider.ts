import { TokenError } from 'expo-auth-session';
import { IdentityError } from './IdentityError';

const PROVIDER_TIME_LIMIT_MS = 10_000;

const UNREACHABLE = 'PROVIDER_UNREACHABLE';

/** The provider's error codes for a rejected token or authorization code. Any other error counts as an outage. */
const REFUSALS = ['invalid_grant', 'invalid_token', 'access_denied', 'unauthorized_client', 'login_required'];

/** For a temporary problem, after which the customer stays signed in. */
export const createProviderOutageError = (reason: string) => new IdentityError(UNREACHABLE, reason);

/** A temporary problem, which must not sign the customer out. */
export const isProviderOutageError = (error: unknown) => error instanceof IdentityError && error.code === UNREACHABLE;

/** Throws a `TokenError` for a rejected token or code, and an outage error for other failures, such as timeouts. */
export async function waitForProvider<Answer>(request: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), PROVIDER_TIME_LIMIT_MS);
  });
  try {
    return await Promise.race([request, limit]);
  } catch (error) {
    if (error instanceof TokenError && REFUSALS.includes(error.code)) throw error;
    throw createProviderOutageError(error instanceof Error ? error.message : 'No usable answer');
  } finally {
    clearTimeout(timer);
  }
}
