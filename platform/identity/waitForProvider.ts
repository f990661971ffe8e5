import { TokenError } from 'expo-auth-session';
import { IdentityError } from './IdentityError';

const PROVIDER_TIME_LIMIT_MS = 10_000;

const UNREACHABLE = 'PROVIDER_UNREACHABLE';

/**
 * The identity provider's error codes for a rejected token or authorization code. `waitForProvider` treats any other
 * error as an outage.
 */
const REFUSALS = ['invalid_grant', 'invalid_token', 'access_denied', 'unauthorized_client', 'login_required'];

/**
 * Creates the error for a temporary problem, such as an outage of the identity provider. After this error, the customer
 * stays signed in.
 */
export const createProviderOutageError = (reason: string) => new IdentityError(UNREACHABLE, reason);

/**
 * True for a temporary problem, such as an outage of the identity provider. Don't sign the customer out after such an
 * error.
 */
export const isProviderOutageError = (error: unknown) => error instanceof IdentityError && error.code === UNREACHABLE;

/**
 * Awaits the identity provider's response. Throws a `TokenError` for a rejected token or authorization code, and an
 * outage error for other failures, such as timeouts.
 */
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
