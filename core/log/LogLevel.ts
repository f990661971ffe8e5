export enum LogLevel {
  EVENT = 'EVENT',
  ERROR = 'ERROR',
  INFO = 'INFO',
  WARN = 'WARN',
  DEBUG = 'DEBUG',
}

export const LOG_ERROR_EVENT_TYPE = 'APP_ERROR';
export const LOG_ERROR_EVENT_NAME = 'gen-err';
export const LOG_ERROR_BRANDED_EVENT_TYPE = (brandId: string): string => `${brandId}_APP_ERROR`;
