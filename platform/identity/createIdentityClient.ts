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
import { callProvider, createProviderOutage, isProviderOutage } from './callProvider';
import { type Credentials, credentialStore } from './credentialStore';
import { IdentityError } from './IdentityError';
import { pendingSignIn } from './pendingSignIn';

export type AuthorizeParameters = {
  scope: string;
  connection: string;
  audience: string;
  additionalParameters?: Record<string, string>;
};

export type IdentityClient = ReturnType<typeof createIdentityClient>;

/** A bare host name is reached over HTTPS; the sandbox's provider is named by its whole address. */
export const identityProviderUrl = (domain: string): string => (domain.includes('://') ? domain : `https://${domain}`);

/** After this, an answer that has not come is taken for lost. */
const RENEWAL_LIMIT_MS = 60_000;

const lastsFor = ({ expiresAt }: Credentials, seconds: number) => expiresAt - Date.now() / 1000 > seconds;

function toCredentials(tokens: TokenResponse, earlier?: Credentials): Credentials {
  // The library takes any JSON without an `error` member for an answer, whatever its status.
  if (!tokens.accessToken) throw createProviderOutage('The answer holds no token');
  return {
    accessToken: tokens.accessToken,
    idToken: tokens.idToken ?? earlier?.idToken,
    refreshToken: tokens.refreshToken ?? earlier?.refreshToken,
    expiresAt: tokens.issuedAt + (tokens.expiresIn ?? 0),
  };
}

/** OpenID Connect with PKCE. The credentials rest in the phone's secure store. */
export function createIdentityClient({ domain, clientId }: { domain: string; clientId: string }) {
  let discovery: DiscoveryDocument | undefined;
  let isOut = false;

  async function ask<Answer>(request: Promise<Answer>): Promise<Answer> {
    try {
      const answer = await callProvider(request);
      isOut = false;
      return answer;
    } catch (error) {
      isOut = isProviderOutage(error);
      throw error;
    }
  }

  async function discover(): Promise<DiscoveryDocument> {
    const found = discovery ?? (await ask(fetchDiscoveryAsync(identityProviderUrl(domain))));
    if (!found.authorizationEndpoint || !found.tokenEndpoint)
      throw createProviderOutage('The provider names no endpoints');
    discovery = found;
    return found;
  }

  // A renewal must not bring back cleared credentials. Nor may signing out wait for the provider's answer to one.
  const changes = createQueue();

  async function askForRenewal(stored: Credentials, refreshToken: string): Promise<Credentials> {
    const tokens = await refreshAsync({ clientId, refreshToken }, await discover());
    return changes.run(async () => {
      const renewed = toCredentials(tokens, stored);
      if ((await credentialStore.read())?.accessToken === stored.accessToken) await credentialStore.write(renewed);
      return renewed;
    });
  }

  let latestRenewal: { of: string; startedAt: number; end: Promise<Credentials> } | undefined;

  /**
   * Many providers take a refresh token that comes twice for a stolen one, and end the session. So whoever wants the same
   * credentials renewed joins the renewal under way, however long others have waited for it.
   */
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

  /** Checks that the page's return answers this request, and exchanges its code. */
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
    /**
     * Shows the sign-in page. Rejects with an `IdentityError`. A browser needs this called within the customer's press.
     * `purpose` is what `interruptedSignIn` gives if the app ends meanwhile.
     */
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
        await pendingSignIn.keep({ state, codeVerifier, openedAt: Date.now(), purpose });
        return address;
      }
      const url = await openSignInPage(findAddress, { ephemeral: ephemeralSession }).finally(() =>
        pendingSignIn.forget().catch(() => undefined),
      );
      if (!url) throw new IdentityError('USER_CANCELLED', 'The sign-in page was closed');
      return exchangeReturn(url, request, request.codeVerifier);
    },

    /** Ends the sign-in that `interruptedSignIn` has found. Its code can be exchanged only once. */
    async finishInterrupted(): Promise<Credentials> {
      const signIn = await pendingSignIn.read();
      await pendingSignIn.forget();
      const url = await getInitialReturnUrl();
      if (!signIn || !url) throw new IdentityError('NO_CODE');
      const request = new AuthRequest({ clientId, redirectUri: getReturnUrl(), state: signIn.state });
      return exchangeReturn(url, request, signIn.codeVerifier);
    },

    /** Ends the provider's own session in the browser, if the provider can be reached. */
    async clearSession(): Promise<void> {
      // Its error page would cover the app.
      if (isOut) return;
      async function findAddress() {
        const { endSessionEndpoint } = await discover();
        if (!endSessionEndpoint) throw createProviderOutage('The provider names no page for signing out');
        const query = new URLSearchParams({ client_id: clientId, post_logout_redirect_uri: getReturnUrl() });
        return `${endSessionEndpoint}?${query}`;
      }
      await openSignOutPage(findAddress).catch((error) => {
        if (!isProviderOutage(error)) throw error;
      });
    },

    /** True also when the credentials have run out but can be renewed. */
    async hasValidCredentials(minTtlSeconds = 0): Promise<boolean> {
      const stored = await credentialStore.read();
      return stored !== undefined && (stored.refreshToken !== undefined || lastsFor(stored, minTtlSeconds));
    },

    /** Renews the credentials when they last less than `minTtlSeconds`, or still hold the token that was refused. */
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
        // Not awaited: signing out works offline, where the token simply runs out at the provider.
        discover()
          .then((provider) => ask(revokeAsync({ clientId, token }, provider)))
          .catch(() => undefined);
      }),
  };
}
