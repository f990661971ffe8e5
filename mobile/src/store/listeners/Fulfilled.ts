import type { CoreApi } from '@corvane/core';

type Endpoints = CoreApi['endpoints'];

/** The action with which a call of this endpoint succeeds. */
export type Fulfilled<Name extends keyof Endpoints> = Endpoints[Name]['matchFulfilled'] extends (
  action: unknown,
) => action is infer Action
  ? Action
  : never;
