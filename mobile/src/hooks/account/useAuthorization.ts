import { type AuthInitPayload, EAuthFixedCacheKey, type StoreState } from '@corvane/core';
import { appState, returnToSignInPage } from '@corvane/platform';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';

const SIGN_IN_CALL = { fixedCacheKey: EAuthFixedCacheKey.DEFAULT };

const { useGetAuthMutation } = queryApi.hooks;
const selectSignInCall = queryApi.endpoints.getAuth.select(SIGN_IN_CALL.fixedCacheKey);

/** Returns `getAuth`, which opens the sign-in page, and the state of the sign-in. */
export function useAuthorization() {
  const appStore = useStore<StoreState>();
  const [signIn, call] = useGetAuthMutation(SIGN_IN_CALL);

  /**
   * Opens the sign-in page, and resolves with the result. Returns `undefined` instead if the app isn't in the
   * foreground, or if a sign-in is already running.
   */
  function getAuth(request?: AuthInitPayload) {
    if (appState.current() !== 'active') return undefined;
    if (selectSignInCall(appStore.getState()).isLoading) return returnToSignInPage();
    return signIn(request);
  }

  return { ...call, getAuth };
}
