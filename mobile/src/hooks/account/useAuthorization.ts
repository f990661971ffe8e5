import { type AuthInitPayload, EAuthFixedCacheKey, type StoreState } from '@corvane/core';
import { appState, returnToSignInPage } from '@corvane/platform';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';

const SIGN_IN_CALL = { fixedCacheKey: EAuthFixedCacheKey.DEFAULT };

const { useGetAuthMutation } = queryApi.hooks;
const selectSignInCall = queryApi.endpoints.getAuth.select(SIGN_IN_CALL.fixedCacheKey);

export function useAuthorization() {
  const appStore = useStore<StoreState>();
  const [signIn, call] = useGetAuthMutation(SIGN_IN_CALL);

  /** Returns `undefined` if the app isn't in the foreground, or if a sign-in is already running. */
  function getAuth(request?: AuthInitPayload) {
    if (appState.current() !== 'active') return undefined;
    if (selectSignInCall(appStore.getState()).isLoading) return returnToSignInPage();
    return signIn(request);
  }

  return { ...call, getAuth };
}
