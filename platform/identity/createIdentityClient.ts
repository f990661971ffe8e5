import {
  AuthRequest,
  type DiscoveryDocument,
  exchangeCodeAsync,
  fetchDiscoveryAsync,
  Prompt,
  refreshAsync,
  revokeAsync,
  type TokenResponse,
} from 'expo-auth-session';
import { createQueue } from '../queue/createQueue';
import { getInitialReturnUrl, getReturnUrl, openSignInPage, openSignOutPage } from './browserSession';
import { type Credentials, credentialStore } from './credentialStore';
import { IdentityError } from './IdentityError';
import { pendingSignIn } from './pendingSignIn';
import { createProviderOutageError, isProviderOutageError, waitForProvider } from './waitForProvider';

/** Parameters for the URL of the sign-in page. */
export type AuthorizeParameters = {
  scope: string;
  connection: string;
  audience: string;
  additionalParameters?: Record<string, string>;
};

export type IdentityClient = ReturnType<typeof createIdentityClient>;

/** For the sandbox, `domain` already is a URL. */
export const identityProviderUrl = (domain: string): string => (domain.includes('://') ? domain : `https://${domain}`);

/** After this time, a renewal of the credentials counts as lost, and the next call starts another one. */
const RENEWAL_LIMIT_MS = 60_000;

const lastsFor = ({ expiresAt }: Credentials, seconds: number) => expiresAt - Date.now() / 1000 > seconds;

function toCredentials(tokens: TokenResponse, earlier?: Credentials): Credentials {
  // `expo-auth-session` accepts any JSON without an `error` field.
  if (!tokens.accessToken) throw createProviderOutageError('The answer holds no token');
  return {
    accessToken: tokens.accessToken,
    idToken: tokens.idToken ?? earlier?.idToken,
    refreshToken: tokens.refreshToken ?? earlier?.refreshToken,
    expiresAt: tokens.issuedAt + (tokens.expiresIn ?? 0),
  };
}

/** Signs customers in with OpenID Connect and PKCE. A sign-in doesn't store the credentials: call `saveCredentials`. */
export function createIdentityClient({ domain, clientId }: { domain: string; clientId: string }) {
  let discovery: DiscoveryDocument | undefined;
  // False if the provider has only rejected a token or a code.
  let isProviderDown = false;

  async function ask<Answer>(request: Promise<Answer>): Promise<Answer> {
    try {
      const answer = await waitForProvider(request);
      isProviderDown = false;
      return answer;
    } catch (error) {
      isProviderDown = isProviderOutageError(error);
      throw error;
    }
  }

  async function discover(): Promise<DiscoveryDocument> {
    const found = discovery ?? (await ask(fetchDiscoveryAsync(identityProviderUrl(domain))));
    if (!found.authorizationEndpoint || !found.tokenEndpoint)
      throw createProviderOutageError('The provider names no endpoints');
    discovery = found;
    return found;
  }

  // All changes of the stored credentials wait here. Otherwise, `askForRenewal` could undo a sign-out.
  const changes = createQueue();

  async function askForRenewal(stored: Credentials, refreshToken: string): Promise<Credentials> {
    // Outside the queue, or a sign-out would have to wait for the response.
    const tokens = await refreshAsync({ clientId, refreshToken }, await discover());
    return changes.run(async () => {
      const renewed = toCredentials(tokens, stored);
      if ((await credentialStore.read())?.accessToken === stored.accessToken) await credentialStore.write(renewed);
      return renewed;
    });
  }

  let latestRenewal: { of: string; startedAt: number; end: Promise<Credentials> } | undefined;

  /** Concurrent calls share one request, because many providers accept a refresh token only once. */
  function renew(stored: Credentials, refreshToken: string): Promise<Credentials> {
    const isLost = Date.now() - (latestRenewal?.startedAt ?? 0) > RENEWAL_LIMIT_MS;
    if (!latestRenewal || latestRenewal.of !== stored.accessToken || isLost) {
      const renewal = { of: stored.accessToken, startedAt: Date.now(), end: askForRenewal(stored, refreshToken) };
      latestRenewal = renewal;
      renewal.end.catch(() => {
        if (latestRenewal === renewal) latestRenewal = undefined;
      });
    }
    return ask(latestRenewal.end);
  }

  /** Throws if the redirect belongs to another sign-in. */
  async function exchangeReturn(url: string, request: AuthRequest, codeVerifier = ''): Promise<Credentials> {
    const answer = request.parseReturnUrl(url);
    if (answer.type === 'error') throw new IdentityError(answer.error?.code ?? 'error', answer.error?.message);
    if (answer.type !== 'success' || !answer.params.code) throw new IdentityError('NO_CODE');

    const { redirectUri } = request;
    const extraParams = { code_verifier: codeVerifier };
    return toCredentials(
      await ask(exchangeCodeAsync({ clientId, redirectUri, code: answer.params.code, extraParams }, await discover())),
    );
  }

  return {
    /** Call this directly after a press, or browsers may block the sign-in window. */
    async authorize(
      { scope, additionalParameters, ...parameters }: AuthorizeParameters,
      { ephemeralSession = false, purpose }: { ephemeralSession?: boolean; purpose?: object } = {},
    ): Promise<Credentials> {
      const request = new AuthRequest({
        clientId,
        redirectUri: getReturnUrl(),
        scopes: scope.split(' '),
        prompt: ephemeralSession ? Prompt.Login : undefined,
        extraParams: { ...parameters, ...additionalParameters },
      });
      async function findAddress() {
        const address = await request.makeAuthUrlAsync(await discover());
        const { state, codeVerifier = '' } = request;
        // Android can kill the app while the sign-in page is open. The restarted app then completes the sign-in.
        await pendingSignIn.keep({ state, codeVerifier, openedAt: Date.now(), purpose });
        return address;
      }
      const url = await openSignInPage(findAddress, { ephemeral: ephemeralSession }).finally(() =>
        pendingSignIn.forget().catch(() => undefined),
      );
      if (!url) throw new IdentityError('USER_CANCELLED', 'The sign-in page was closed');
      return exchangeReturn(url, request, request.codeVerifier);
    },

    /** Completes the sign-in that `findInterruptedSignIn` has found. A second call rejects. */
    async finishInterrupted(): Promise<Credentials> {
      const signIn = await pendingSignIn.read();
      await pendingSignIn.forget();
      const url = await getInitialReturnUrl();
      if (!signIn || !url) throw new IdentityError('NO_CODE');
      const request = new AuthRequest({ clientId, redirectUri: getReturnUrl(), state: signIn.state });
      return exchangeReturn(url, request, signIn.codeVerifier);
    },

    /** Ends the provider's session in the browser. Doesn't reject if the provider can't be reached. */
    async clearSession(): Promise<void> {
      // The browser's error page would cover the app.
      if (isProviderDown) return;
      async function findAddress() {
        const { endSessionEndpoint } = await discover();
        if (!endSessionEndpoint) throw createProviderOutageError('The provider names no page for signing out');
        const query = new URLSearchParams({ client_id: clientId, post_logout_redirect_uri: getReturnUrl() });
        return `${endSessionEndpoint}?${query}`;
      }
      await openSignOutPage(findAddress).catch((error) => {
        if (!isProviderOutageError(error)) throw error;
      });
    },

    /** True if the credentials last for another `minTtlSeconds`, or can be renewed. */
    async hasValidCredentials(minTtlSeconds = 0): Promise<boolean> {
      const stored = await credentialStore.read();
      return stored !== undefined && (stored.refreshToken !== undefined || lastsFor(stored, minTtlSeconds));
    },

    /**
     * Renews credentials that expire within `minTtlSeconds`, or contain `refusedToken`, which a server has rejected.
     */
    async getCredentials(minTtlSeconds = 0, refusedToken?: string): Promise<Credentials> {
      const stored = await credentialStore.read();
      const isRefused = !!refusedToken && [stored?.accessToken, stored?.idToken].includes(refusedToken);
      if (stored && !isRefused && lastsFor(stored, minTtlSeconds)) return stored;
      if (!stored?.refreshToken) throw new IdentityError('NO_CREDENTIALS');
      return renew(stored, stored.refreshToken);
    },

    saveCredentials: (credentials: Credentials): Promise<void> => changes.run(() => credentialStore.write(credentials)),

    clearCredentials: (): Promise<void> =>
      changes.run(async () => {
        const token = (await credentialStore.read().catch(() => undefined))?.refreshToken;
        await credentialStore.clear();
        await pendingSignIn.forget();
        if (!token) return;
        // Don't wait for the response, because a sign-out must also work offline.
        discover()
          .then((provider) => ask(revokeAsync({ clientId, token }, provider)))
          .catch(() => undefined);
      }),
  };
}
