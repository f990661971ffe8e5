import { authInit, type ListenerRegistrar } from '@corvane/core';
import { findInterruptedSignIn } from '@corvane/platform';
import { runWhenNavigationIsReady } from '../../../utils/navigation/runWhenNavigationIsReady';
import { isFirstRestore } from '../isFirstRestore';

/** Goes on with a sign-in whose page has led back to an app that had ended. What follows it needs the app's pages. */
export const addInterruptedSignInListener: ListenerRegistrar = (startListening) =>
  startListening({
    predicate: isFirstRestore,
    effect: (_action, { dispatch }) =>
      runWhenNavigationIsReady(async () => {
        const signIn = await findInterruptedSignIn().catch(() => undefined);
        if (signIn) dispatch(authInit({ ...signIn.purpose, isResumed: true }));
      }),
  });
