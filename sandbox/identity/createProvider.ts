import { randomUUID } from 'node:crypto';
import type Provider from 'oidc-provider';
import type { ClientMetadata } from 'oidc-provider';
import { BORROWED_SAMPLES, BRANDS } from '../brand';
import { type Accounts, GRANT_CLAIM, TOKEN_VERSION_CLAIM } from './accounts';
import { createRecordStore } from './createRecordStore';
import { Provider as IdentityProvider, interactionPolicy } from './providerLibrary';
import { AUDIENCE, signingKey } from './signingKey';

const METADATA_CLAIM = 'https://corvane.example/app_metadata';
const ANALYTICS_CLAIM = 'https://corvane.example/analytics';
const RESOURCE = `urn:${AUDIENCE}`;
const SCOPE = 'openid offline_access email profile';
const HOUR = 3600;
const MONTH = 30 * 24 * HOUR;

function clientOf(clientId: string, hostname: string): ClientMetadata {
  const appIds = ['', '.dev', '.qa', '.uat', '.staging', '.demo'].map((end) => `com.corvane.${clientId}${end}`);
  // For localhost, any port is allowed.
  const returnUrls = [
    'http://localhost/signed-in.html',
    ...appIds.flatMap((id) => ['android', 'ios'].map((os) => `${id}://${hostname}/${os}/${id}/callback`)),
  ];
  return {
    client_id: clientId,
    application_type: 'native',
    token_endpoint_auth_method: 'none',
    id_token_signed_response_alg: 'ES256',
    grant_types: ['authorization_code', 'refresh_token'],
    redirect_uris: returnUrls,
    post_logout_redirect_uris: returnUrls,
  };
}

export function createProvider(issuer: string, accounts: Accounts): Provider {
  const { hostname } = new URL(issuer);
  const policy = interactionPolicy.base();
  // Our sign-in page can't ask for consent to share data with the app, and would otherwise reappear forever.
  policy.get('consent')?.checks.remove('native_client_prompt');

  const provider = new IdentityProvider(issuer, {
    adapter: createRecordStore(),
    clients: [...BRANDS, ...Object.keys(BORROWED_SAMPLES)].map((brand) => clientOf(brand.toLowerCase(), hostname)),
    jwks: { keys: [signingKey.privateKey.export({ format: 'jwk' })] },
    cookies: { keys: [randomUUID()] },
    ttl: { AccessToken: HOUR, IdToken: HOUR, Interaction: HOUR, RefreshToken: MONTH, Grant: MONTH, Session: MONTH },
    claims: { openid: ['sub', METADATA_CLAIM, ANALYTICS_CLAIM], email: ['email'], profile: ['name'] },
    extraParams: ['screen_hint', 'connection', 'audience', 'isIDP', 'orderId'],
    interactions: { policy, url: (_context, { uid }) => `/sign-in/${uid}` },
    clientBasedCORS: () => true,
    issueRefreshToken: (_context, client) => client.grantTypeAllowed('refresh_token'),
    expiresWithSession: () => false,
    extraTokenClaims: (_context, token) =>
      'accountId' in token
        ? {
            [METADATA_CLAIM]: { idpCustomerId: token.accountId },
            [GRANT_CLAIM]: token.grantId,
            [TOKEN_VERSION_CLAIM]: accounts.presentKey(),
          }
        : undefined,
    renderError(context, { error, error_description }) {
      context.body = { error, error_description };
    },

    findAccount(_context, id, token) {
      const account = accounts.byId(id);
      const hasEnded = token && 'grantId' in token && !accounts.hasSession(String(token.grantId));
      if (!account || hasEnded) return undefined;
      const claims = () => ({
        sub: id,
        email: account.email,
        name: `${account.firstName} ${account.lastName}`,
        [METADATA_CLAIM]: { idpCustomerId: id },
        [ANALYTICS_CLAIM]: {
          event: account.isNew ? 'account_creation' : 'account_login',
          method: 'email',
          user_id: id,
        },
      });
      return { accountId: id, claims };
    },

    // Don't ask the customer for consent, because the apps belong to the same company as the provider.
    async loadExistingGrant({ oidc }) {
      const grant = new oidc.provider.Grant({ clientId: oidc.client?.clientId, accountId: oidc.session?.accountId });
      grant.addOIDCScope(SCOPE);
      grant.addResourceScope(RESOURCE, SCOPE);
      accounts.openSession(await grant.save(), oidc.session?.accountId);
      return grant;
    },

    features: {
      devInteractions: { enabled: false },
      revocation: { enabled: true, allowedPolicy: (_context, client, token) => client.clientId === token.clientId },
      resourceIndicators: {
        defaultResource: () => RESOURCE,
        useGrantedResource: () => true,
        getResourceServerInfo: () => ({
          scope: SCOPE,
          audience: AUDIENCE,
          accessTokenFormat: 'jwt',
          jwt: { sign: { alg: 'ES256' } },
        }),
      },
      rpInitiatedLogout: {
        logoutSource(context, form) {
          const confirmed = form.replace('</form>', '<input type="hidden" name="logout" value="yes"/></form>');
          context.body = `<!doctype html><body>${confirmed}<script>document.forms[0].submit()</script></body>`;
        },
      },
    },
  });

  // Allow redirects to this computer's address, too, because phones load the web app from that address.
  const { prototype } = provider.Client;
  for (const check of ['redirectUriAllowed', 'postLogoutRedirectUriAllowed'] as const) {
    const isAllowed = prototype[check];
    prototype[check] = function (url) {
      return isAllowed.call(this, url.replace(`http://${hostname}:`, 'http://localhost:'));
    };
  }
  return provider;
}
