import { monitoring } from '@corvane/platform';
import { isRecord } from '../rules/values/isRecord';
import { LOG_ERROR_EVENT_NAME, LOG_ERROR_EVENT_TYPE, LogLevel } from './LogLevel';
import { entriesWithMessage } from './stringifyError';

function flatten(record: object, prefix: string, attributes: Record<string, unknown> = {}) {
  for (const [key, value] of entriesWithMessage(record)) {
    if (isRecord(value)) flatten(value, `${prefix}.${key}`, attributes);
    else attributes[`${prefix}.${key}`] = value ?? 'undefined';
  }
  return attributes;
}

/** Despite its name, sends log entries of any level. Only `ERROR` entries are reported as errors. */
export function logInstrumentationError(
  type: string = LOG_ERROR_EVENT_TYPE,
  message: string = LOG_ERROR_EVENT_NAME,
  level: string = LogLevel.EVENT,
  params: object = {},
): void {
  const levelName = level.toUpperCase();
  const attributes = { ...flatten(params, 'payload'), message, type, level: levelName, 'workflow.name': message };
  if (levelName === LogLevel.ERROR) {
    monitoring.reportError(message, attributes);
    return;
  }
  const span = monitoring.startSpan(`LOG.${levelName}`);
  span.setAttributes(attributes);
  span.end();
}

/** The monitoring service adds this value, such as the app's version, to all later log entries. */
export function instrumentationGlobalAttribute(name: string, value: string | number | boolean | undefined): void {
  monitoring.setGlobalAttribute(name, value);
}
