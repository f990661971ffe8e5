import { feedback } from '@corvane/platform';
import { ignoreErrors } from './ignoreErrors';

let isRegistered = false;

/** Does nothing if the app is already registered with the feedback service. */
export const initApptentive = ({ key, signature }: { key: string; signature: string }) =>
  ignoreErrors(async () => {
    if (isRegistered) return;
    await feedback.register({ key, signature });
    isRegistered = true;
  });
