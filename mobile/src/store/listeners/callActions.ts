import type { CoreApi } from '@corvane/core';

type Endpoints = CoreApi['endpoints'];
type Matched<Matcher> = Matcher extends (action: unknown) => action is infer Action ? Action : never;

/** The action with which a call of this endpoint succeeds. */
export type Fulfilled<Name extends keyof Endpoints> = Matched<Endpoints[Name]['matchFulfilled']>;

/** The action with which a call of this endpoint fails. */
export type Rejected<Name extends keyof Endpoints> = Matched<Endpoints[Name]['matchRejected']>;
