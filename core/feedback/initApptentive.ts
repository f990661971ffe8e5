import { feedback } from '@corvane/platform';
import { ignoreErrors } from './ignoreErrors';

let isRegistered = false;

/**
 * Registers the app with the feedback service. Does nothing if it is registered already, and can be called again after
 * a failure.
 */
export const initApptentive = ({ key, signature }: { key: string; signature: string }) =>
  ignoreErrors(async () => {
    if (isRegistered) return;
    await feedback.register({ key, signature });
    isRegistered = true;
  });
