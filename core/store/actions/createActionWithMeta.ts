import { createAction } from '@reduxjs/toolkit';

/** The second argument of the action creator becomes the action's `meta`. */
export function createActionWithMeta<Payload, Meta>(type: string) {
  return createAction(type, (payload: Payload, meta?: Meta) => ({ payload, meta }));
}
