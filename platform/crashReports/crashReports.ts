import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('crashReports');

/** A stand-in, which sends nothing. Tests can check the calls. */
export const crashReports = {
  log: (line: string) => record('log', line),
  recordError: (error: unknown) => record('recordError', error),
};
