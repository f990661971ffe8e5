import { crashReports } from '@corvane/platform';
import { fieldAt, textAt } from '../rules/values/isRecord';
import { logInstrumentationError } from './instrumentation';
import { LOG_ERROR_EVENT_NAME, LOG_ERROR_EVENT_TYPE, LogLevel } from './LogLevel';
import { stringifyError } from './stringifyError';

export type LogRequest = {
  level?: LogLevel;
  eventType?: string;
  eventName?: string;
  /** Leaves the phone as it is: no tokens, card numbers or positions. */
  params?: object;
};

/** Reports to the monitoring service, and an error to the crash reporter too. Never fails; nobody need wait. */
export async function logger({
  level = LogLevel.EVENT,
  eventType = LOG_ERROR_EVENT_TYPE,
  eventName = LOG_ERROR_EVENT_NAME,
  params = {},
}: LogRequest): Promise<void> {
  try {
    logInstrumentationError(eventType, eventName, level, params);
    if (level !== LogLevel.ERROR) return;

    const error = fieldAt(params, 'error');
    const details = await stringifyError(error ? { ...params, error: await stringifyError(error) } : params);
    const report = new Error(`${eventType}, ${eventName}, ${details}`);
    // The crash reporter groups by the place in the code, which is where the error arose.
    report.stack = textAt(error, 'stack') ?? report.stack;
    await crashReports.recordError(report);
  } catch {
    // A failure of the monitoring must not become a failure of what it watches.
  }
}
