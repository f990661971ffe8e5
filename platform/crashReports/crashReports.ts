import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('crashReports');

export const crashReports = {
  log: (line: string) => record('log', line),
  recordError: (error: unknown) => record('recordError', error),
};
