import { crashReports } from '@corvane/platform';
import { fieldAt, textAt } from '../rules/values/isRecord';
import { logInstrumentationError } from './instrumentation';
import { LOG_ERROR_EVENT_NAME, LOG_ERROR_EVENT_TYPE, LogLevel } from './LogLevel';
import { stringifyError } from './stringifyError';

export type LogEntry = {
  level?: LogLevel;
  eventType?: string;
  eventName?: string;
  /** Sent without any filter, so don't include tokens, card numbers or the customer's location. */
  params?: object;
};

/** Also sends an error to the crash reporter. Never rejects, so you needn't await it. */
export async function logger({
  level = LogLevel.EVENT,
  eventType = LOG_ERROR_EVENT_TYPE,
  eventName = LOG_ERROR_EVENT_NAME,
  params = {},
}: LogEntry): Promise<void> {
  try {
    logInstrumentationError(eventType, eventName, level, params);
    if (level !== LogLevel.ERROR) return;

    const error = fieldAt(params, 'error');
    const details = await stringifyError(error ? { ...params, error: await stringifyError(error) } : params);
    const report = new Error(`${eventType}, ${eventName}, ${details}`);
    // The crash reporter groups errors by their stack, so use the original error's stack.
    report.stack = textAt(error, 'stack') ?? report.stack;
    await crashReports.recordError(report);
  } catch {
    // A failure of the logging must not break the code that calls it.
  }
}
