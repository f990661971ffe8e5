import type { Api, coreModuleName, EndpointDefinitions, reactHooksModuleName } from '@reduxjs/toolkit/query/react';
import type { EReducerPath } from '../../domain/enums/requestCache';
import type { ApiEndpointBuilder, CacheTag, RequestFunction } from './request';

type HookName = `use${string}${'Query' | 'Mutation'}`;
type Modules = typeof coreModuleName | typeof reactHooksModuleName;

/** Returns all endpoints of the API, not only the new ones, and the hooks that RTK Query has generated. */
export function addEndpoints<Known extends EndpointDefinitions, Added extends EndpointDefinitions>(
  api: Api<RequestFunction, Known, EReducerPath.api, CacheTag, Modules>,
  endpoints: (build: ApiEndpointBuilder) => Added,
) {
  const injected = api.injectEndpoints({ endpoints });
  const hooks = Object.fromEntries(Object.entries(injected).filter(([name]) => /^use.+(Query|Mutation)$/.test(name)));
  return {
    endpoints: injected.endpoints as (typeof injected)['endpoints'],
    hooks: hooks as Pick<typeof injected, Extract<keyof typeof injected, HookName>>,
  };
}
