import { recorderFor } from '../standIn/serviceCalls';

const record = recorderFor('crashReports');

export const crashReports = {
  log: (line: string) => record('log', line),
  recordError: (error: unknown) => record('recordError', error),
};
