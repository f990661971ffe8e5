import { type Credentials, type IdentityClient, identityProviderUrl } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { ELoginOptions } from '../../domain/enums/account';
import type { CustomerProfile } from '../../domain/records/customer';
import { apptentiveCustomerPersonData } from '../../feedback/personData';
import { isIos } from '../../rules/device';
import { isAbortedOrSignedOut } from '../../rules/errors/failureReasons';
import { type AuthInitPayload, accountDeleted, guestSignedIn } from '../../store/actions/auth';
import { getUserInfoAction } from '../../store/actions/userData';
import { addEndpoints } from '../client/addEndpoints';
import { type Call, createQueryFn, exceptionAsError } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import type { CallError } from '../client/request';
import { readProfile } from '../customer/profile';
import { AUTH_MODULE_EVENTS, logAuthError, logAuthEvent } from './authLog';
import { removeOldCredentialsOnFirstLaunch, saveCredentials, updateAuthStatus } from './credentials';
import { type AuthServices, clearLostSession, customerIdOf, endSession, performLogout } from './performLogout';
import { AUTH0_AUDIENCE, checkIsTokenValid } from './tokenClaims';

type SignInArgs = AuthInitPayload | undefined;
export type SignInResult = { userData: CustomerProfile; idToken: string };

const CANCEL_CODES = ['USER_CANCELLED', 'a0.session.user_cancelled'];

const isSignUp = (args: SignInArgs) => args?.loginOption === ELoginOptions.SIGNUP;

/** If the profile can't be loaded, asks the customer whether to try again. */
async function readProfileWithRetry(call: Call, config: CoreConfig): Promise<CustomerProfile> {
  try {
    return await readProfile(call, config);
  } catch (failure) {
    if (call.signal.aborted || !(await config.offerToReadProfileAgain())) throw failure;
    return readProfileWithRetry(call, config);
  }
}

/** With `isResumed`, completes a sign-in that was interrupted because the app was killed. */
async function openSignInPage(args: SignInArgs, { config, identity }: AuthServices): Promise<Credentials> {
  if (args?.isResumed) return identity.finishInterrupted();
  if (isSignUp(args) && args?.originalRoute && config.shouldLogAccountCreationOnSignUp) {
    config.logOnSignIn.accountCreation(args.originalRoute);
  }
  const additionalParameters = {
    isIDP: String(config.auth0IsIDP),
    orderId: args?.params?.orderId ?? '',
    ...(isSignUp(args) && config.auth0SignUp),
  };
  return identity.authorize(
    { scope: config.auth0Scope, connection: config.auth0ConnectionMap, audience: AUTH0_AUDIENCE, additionalParameters },
    { ephemeralSession: true, purpose: { loginOption: args?.loginOption, originalRoute: args?.originalRoute } },
  );
}

async function signIn(args: SignInArgs, call: Call, services: AuthServices): Promise<SignInResult> {
  const { config, identity } = services;
  const credentials = await openSignInPage(args, services);
  await saveCredentials(identity, credentials);
  call.dispatch(guestSignedIn());
  await updateAuthStatus(call, identity);

  const userData = await readProfileWithRetry(call, config);
  logAuthEvent(isSignUp(args) ? AUTH_MODULE_EVENTS.USER_SIGN_UP : AUTH_MODULE_EVENTS.USER_SIGN_IN, {
    customerId: userData.customerId,
    isAccessTokenValid: checkIsTokenValid(credentials.accessToken),
  });
  return { userData, idToken: credentials.idToken ?? '' };
}

function describeFailedSignIn(exception: unknown): CallError {
  const error = exceptionAsError(exception);
  if (!CANCEL_CODES.includes(error.code ?? '')) logAuthError(AUTH_MODULE_EVENTS.AUTH_ERROR, { error });
  return error;
}

export function createAuthApi(api: RootApi, config: CoreConfig, identity: IdentityClient) {
  const services = { api, config, identity };

  return addEndpoints(api, (build) => ({
    getAuth: build.mutation<SignInResult, SignInArgs>({
      queryFn: createQueryFn((args, call) => signIn(args, call, services), describeFailedSignIn),
      extraOptions: { canUseV3: config.use_V3, allowRetries: true },
      async onQueryStarted(args, { queryFulfilled }) {
        await queryFulfilled.then(
          ({ data }) => apptentiveCustomerPersonData(data.userData.customerId),
          ({ error }) =>
            isAbortedOrSignedOut(error) || config.logOnSignIn.onFailure(isSignUp(args), error, args?.originalRoute),
        );
      },
    }),

    checkAuth: build.mutation<boolean, void>({
      queryFn: createQueryFn(async (_, call) => {
        await removeOldCredentialsOnFirstLaunch(call, identity, isIos);
        const isLoggedIn = await updateAuthStatus(call, identity);
        if (isLoggedIn) call.dispatch(getUserInfoAction());
        else if (customerIdOf(call.state())) await clearLostSession(call, services);
        return isLoggedIn;
      }),
    }),

    logout: build.mutation<string, void>({
      queryFn: createQueryFn(async (_, call) => {
        const state = call.state();
        await performLogout(call, state, services);
        logAuthEvent(AUTH_MODULE_EVENTS.USER_SIGN_OUT, { customerId: customerIdOf(state) });
        return 'logout success';
      }),
    }),

    /** Only clears the customer's data on this phone. The account was deleted before, on a web page. */
    deleteAccount: build.mutation<string, void>({
      queryFn: createQueryFn(async (_, call) => {
        const customerId = customerIdOf(call.state());
        try {
          await endSession(call, services, () => logAuthEvent(AUTH_MODULE_EVENTS.USER_DELETE_ACCOUNT, { customerId }));
        } finally {
          // Clear the profile even if a step above has failed, because the account no longer exists.
          call.dispatch(accountDeleted({ customerId }));
        }
        return 'account has been deleted';
      }),
    }),

    resetPassword: build.mutation<unknown, { email: string }>({
      query: ({ email }) => ({
        url: `${identityProviderUrl(config.auth0Domain)}/dbconnections/change_password`,
        method: 'POST',
        body: { client_id: config.auth0ClientId, email, connection: config.auth0ConnectionMap },
        isResponseBodyOptional: true,
      }),
    }),
  }));
}
