import type { UnknownAction } from '@reduxjs/toolkit';
import { type LoadingEntry, loadingInitialState, type OperationStates } from '../state/loading';

const SUFFIXED_TYPE = /^(.*)_(REQUEST|SUCCESS|FAILURE|CLEAR_ERROR|CANCEL)/;

function nextEntry(suffix: string, entry: LoadingEntry | undefined, { payload, meta }: UnknownAction): LoadingEntry {
  switch (suffix) {
    case 'REQUEST':
      return { status: true };
    case 'SUCCESS':
      return { status: false };
    case 'FAILURE':
      return { status: false, error: payload, meta };
    case 'CLEAR_ERROR':
      return { ...entry, error: undefined };
    default:
      return { status: false, meta };
  }
}

/** For example, "geolocation/getUserCurrentGeolocationForMap_REQUEST" marks this operation as running. */
export function loadingReducer(state = loadingInitialState, action: UnknownAction): OperationStates {
  const [, name, suffix] = SUFFIXED_TYPE.exec(action.type) ?? [];
  if (name === undefined || suffix === undefined) return state;
  return { ...state, [name]: nextEntry(suffix, state[name], action) };
}
