import { createAction } from '@reduxjs/toolkit';

/** Returns an action creator. Its second argument becomes the action's `meta`. */
export function createActionWithMeta<Payload, Meta>(type: string) {
  return createAction(type, (payload: Payload, meta?: Meta) => ({ payload, meta }));
}
