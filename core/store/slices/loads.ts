import { isFulfilled, isPending, isRejected, type UnknownAction } from '@reduxjs/toolkit';
import { textAt } from '../../rules/values/isRecord';
import { setProviderOutage } from '../actions/auth';
import { type LoadState, type LoadsState, loadsInitialState } from '../state/loads';

function nextLoadState(before: LoadState | undefined, action: UnknownAction): LoadState | undefined {
  if (isFulfilled(action)) return 'loaded';
  if (isPending(action)) return before === 'loaded' ? before : 'loading';
  // Calls that were aborted, or that RTK Query has skipped (`condition`), haven't failed.
  if (!isRejected(action) || action.meta.condition || action.meta.aborted) return before;
  return 'failed';
}

/** By this state, a screen can tell an empty list from one that failed to load. */
export function loadsReducer(state = loadsInitialState, action: UnknownAction): LoadsState {
  if (setProviderOutage.match(action)) return { ...state, token: action.payload ? 'failed' : 'loaded' };
  const name = textAt(action, 'meta', 'arg', 'endpointName');
  return name ? { ...state, [name]: nextLoadState(state[name], action) } : state;
}

type Loads = { loads: LoadsState; userData: { isLoggedIn?: boolean } };

/** Without this reset, the next customer could see the previous customer's errors. */
export const resetLoadsOnSignInOrOut = <State extends Loads>(before: State | undefined, after: State): State =>
  before && before.userData.isLoggedIn !== after.userData.isLoggedIn ? { ...after, loads: loadsInitialState } : after;
