import { act } from '@testing-library/react-native';
import type { CustomerApp } from './customerApp';
import type { VisitLog } from './visitLog';

/** The log contains the `description` of each step. */
export type Step = { description: string; run: (app: CustomerApp, log: VisitLog) => unknown };

/** Changes the state of the app or the sandbox without a press. */
export const stateChange = (description: string, run: (app: CustomerApp) => unknown): Step => ({
  description,
  run: (app) => act(async () => void (await run(app))),
});
