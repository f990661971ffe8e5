import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('crashReports');

/** The stand-in for the crash reporting service. It sends nothing, but tests can check the calls. */
export const crashReports = {
  log: (line: string) => record('log', line),
  recordError: (error: unknown) => record('recordError', error),
};
