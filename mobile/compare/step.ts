import { act } from '@testing-library/react-native';
import type { CustomerApp } from './customerApp';
import type { VisitLog } from './visitLog';

/** One step of a simulated customer's visit, such as adding a dish. The log contains the step's `description`. */
export type Step = { description: string; run: (app: CustomerApp, log: VisitLog) => unknown };

/** Creates a step that changes the state of the app or the sandbox without a press. */
export const stateChange = (description: string, run: (app: CustomerApp) => unknown): Step => ({
  description,
  run: (app) => act(async () => void (await run(app))),
});
