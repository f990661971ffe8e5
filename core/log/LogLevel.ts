/** Entries with the level `ERROR` also go to the crash reporter. */
export enum LogLevel {
  EVENT = 'EVENT',
  ERROR = 'ERROR',
  INFO = 'INFO',
  WARN = 'WARN',
  DEBUG = 'DEBUG',
}

/** The default type and name of a log entry, even if the entry isn't an error. */
export const LOG_ERROR_EVENT_TYPE = 'APP_ERROR';
export const LOG_ERROR_EVENT_NAME = 'gen-err';
export const LOG_ERROR_BRANDED_EVENT_TYPE = (brandId: string): string => `${brandId}_APP_ERROR`;
