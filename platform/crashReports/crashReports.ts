import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('crashReports');

/** The stand-in for the crash reporting service. It only records the calls, so that tests can check them. */
export const crashReports = {
  log: (line: string) => record('log', line),
  recordError: (error: unknown) => record('recordError', error),
};
