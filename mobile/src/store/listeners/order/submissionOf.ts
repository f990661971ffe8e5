import type { CallMeta } from '@corvane/core';

/** What `postOrder` tells about the submission along with its result. */
export const submissionOf = ({ meta }: { meta: { baseQueryMeta?: unknown } }): CallMeta =>
  (meta.baseQueryMeta as CallMeta | undefined) ?? {};
