import { feedback } from '@corvane/platform';
import { ignoreErrors } from './ignoreErrors';

let isRegistered = false;

/** Registers the app with the feedback service. Does nothing if the app is already registered. */
export const initApptentive = ({ key, signature }: { key: string; signature: string }) =>
  ignoreErrors(async () => {
    if (isRegistered) return;
    await feedback.register({ key, signature });
    isRegistered = true;
  });
