import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';

/** Despite the name "metrics", these log entries are events and errors. */
export const AUTH_MODULE_METRICS_TAG = 'Auth module metrics';
/** Logged at the first start on iOS, where the keychain may contain an earlier installation's credentials. */
export const DELETE_OLD_CREDENTIALS_MESSAGE = 'delete old credentials after application reinstall';

export enum AUTH_MODULE_EVENTS {
  USER_SIGN_IN = 'USER_SIGN_IN',
  USER_SIGN_UP = 'USER_SIGN_UP',
  USER_SIGN_OUT = 'USER_SIGN_OUT',
  USER_DELETE_ACCOUNT = 'USER_DELETE_ACCOUNT',
  USER_LOGGED_OUT_BY_SYSTEM = 'USER_LOGGED_OUT_BY_SYSTEM',
  NO_INTERNET_ON_GET_CREDENTIALS = 'NO_INTERNET_ON_GET_CREDENTIALS',
  CHECK_CREDENTIALS_ERROR = 'CHECK_CREDENTIALS_ERROR',
  CLEAR_CREDENTIALS_ERROR = 'CLEAR_CREDENTIALS_ERROR',
  AUTH_ERROR = 'AUTH_ERROR',
}

const logAt = (level: LogLevel) => (eventName: AUTH_MODULE_EVENTS, params?: Record<string, unknown>) => {
  void logger({ level, eventType: AUTH_MODULE_METRICS_TAG, eventName, params });
};

export const logAuthEvent = logAt(LogLevel.EVENT);
export const logAuthError = logAt(LogLevel.ERROR);
