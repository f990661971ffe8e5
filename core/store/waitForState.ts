import { addListener, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from './RootState';

/** Resolves as soon as `holds` returns true, which can be at once. */
export const waitForState =
  <State extends RootState>(holds: (state: State) => boolean) =>
  (dispatch: ThunkDispatch<State, unknown, UnknownAction>, getState: () => State): Promise<void> =>
    new Promise((resolve) => {
      if (holds(getState())) return resolve();
      dispatch(
        addListener({
          predicate: () => holds(getState()),
          effect(_action, { unsubscribe }) {
            unsubscribe();
            resolve();
          },
        }),
      );
    });
