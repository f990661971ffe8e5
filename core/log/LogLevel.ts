/** The level of a log entry. Entries with the level `ERROR` also go to the crash reporter. */
export enum LogLevel {
  EVENT = 'EVENT',
  ERROR = 'ERROR',
  INFO = 'INFO',
  WARN = 'WARN',
  DEBUG = 'DEBUG',
}

/** The default `eventType` of a log entry, even if the entry isn't an error. */
export const LOG_ERROR_EVENT_TYPE = 'APP_ERROR';
/** The default `eventName` of a log entry, even if the entry isn't an error. */
export const LOG_ERROR_EVENT_NAME = 'gen-err';
/** A function that returns a log entry's type for a brand, such as "NOBIX_APP_ERROR". */
export const LOG_ERROR_BRANDED_EVENT_TYPE = (brandId: string): string => `${brandId}_APP_ERROR`;
