import { authInit, type ListenerRegistrar } from '@corvane/core';
import { findInterruptedSignIn } from '@corvane/platform';
import { runWhenNavigationIsReady } from '../../../utils/navigation/runWhenNavigationIsReady';
import { isFirstRestore } from '../isFirstRestore';

/** If the app was killed while the sign-in page was open, continues the sign-in. */
export const addInterruptedSignInListener: ListenerRegistrar = (startListening) =>
  startListening({
    predicate: isFirstRestore,
    effect: (_action, { dispatch }) =>
      // The steps after a sign-in open pages, so wait for the navigation.
      runWhenNavigationIsReady(async () => {
        const signIn = await findInterruptedSignIn().catch(() => undefined);
        if (signIn) dispatch(authInit({ ...signIn.purpose, isResumed: true }));
      }),
  });
