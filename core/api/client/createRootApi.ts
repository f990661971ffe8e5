import type { IdentityClient } from '@corvane/platform';
import { type BaseQueryApi, createApi } from '@reduxjs/toolkit/query/react';
import type { CoreConfig } from '../../CoreConfig';
import { EReducerPath, ETagTypes } from '../../domain/enums/requestCache';
import { signOutBySystem } from '../auth/performLogout';
import { createRequestFunction } from './createRequestFunction';
import type { Outcome } from './request';

/** The API without endpoints. `createCoreApi` adds them. */
export type RootApi = ReturnType<typeof createRootApi>;

export function createRootApi(config: CoreConfig, identity: IdentityClient) {
  const signOut = (context: BaseQueryApi, outcome: Outcome): Promise<void> =>
    signOutBySystem(context, outcome, { api, config, identity });

  const api = createApi({
    reducerPath: EReducerPath.api,
    baseQuery: createRequestFunction(config, identity, signOut),
    tagTypes: [ETagTypes.PAYMENT_CARDS, ETagTypes.TEAMS, ETagTypes.USER_REWARDS, ETagTypes.POINTS_ACTIVITY],
    endpoints: () => ({}),
  });
  return api;
}
