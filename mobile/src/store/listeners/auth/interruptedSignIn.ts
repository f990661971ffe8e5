import { authInit, type ListenerRegistrar } from '@corvane/core';
import { findInterruptedSignIn } from '@corvane/platform';
import { runWhenNavigationIsReady } from '../../../utils/navigation/runWhenNavigationIsReady';
import { isFirstRestore } from '../isFirstRestore';

/** Continues a sign-in if the app was killed while the sign-in page was open. */
export const addInterruptedSignInListener: ListenerRegistrar = (startListening) =>
  startListening({
    predicate: isFirstRestore,
    effect: (_action, { dispatch }) =>
      // Wait for the navigation, because the steps after a sign-in open pages.
      runWhenNavigationIsReady(async () => {
        const signIn = await findInterruptedSignIn().catch(() => undefined);
        if (signIn) dispatch(authInit({ ...signIn.purpose, isResumed: true }));
      }),
  });
