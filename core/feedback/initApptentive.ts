import { feedback } from '@corvane/platform';
import { ignoreErrors } from './ignoreErrors';

let isRegistered = false;

/** Registers once per process; after a failure the next call tries again. */
export const initApptentive = ({ key, signature }: { key: string; signature: string }) =>
  ignoreErrors(async () => {
    if (isRegistered) return;
    await feedback.register({ key, signature });
    isRegistered = true;
  });
