import { type CallError, type ListenerRegistrar, LogLevel, logger, textAt } from '@corvane/core';
import { crashReports } from '@corvane/platform';
import { LOG_EVENT_TYPE } from '../../../config/constants/logging';

// Don't change the texts in this file: people search the crash reports for them.

function report(eventName: string, error: Error, lines: string[], params: object) {
  for (const line of lines) crashReports.log(line);
  crashReports.recordError(error);
  void logger({ level: LogLevel.ERROR, eventType: LOG_EVENT_TYPE, eventName, params });
  crashReports.log(eventName);
}

function logMenuFailure(failure: CallError, storeId?: string) {
  const error = new Error(textAt(failure, 'error') ?? JSON.stringify(failure.data));
  const locationId = storeId || 'no location id';
  const lines = [
    `menuProductDataSaga:mainblock - payload: ${error} caughtError: ${error.name} ${error.message}`,
    `locationId: ${locationId}`,
  ];
  report('menu_refresh_failure', error, lines, { locationId, status: error.name, error: error.message });
}

export function logAvailabilityFailure(failure: CallError, storeId?: string) {
  const body = typeof failure.data === 'string' ? failure.data : JSON.stringify(failure.data);
  const error = new Error(textAt(failure, 'error') ?? `Error: ${failure.status} ${body}`);
  const locationId = storeId || 'no store id';
  const lines = [
    `forkUnavailableMenuItemSaga:mainblock - store Id: ${storeId} caughtError: ${error.message}`,
    `storeId: ${locationId}`,
  ];
  report('unavailable_menu_item_failure', error, lines, { locationId, error: error.message });
}

export const addGetMenuDataFailureListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: endpoints.getMenuData.matchRejected,
    effect({ payload: failure, meta }) {
      // Without a payload (`failure`), the request was skipped or aborted, so nothing has failed.
      if (failure) logMenuFailure(failure, meta.arg.originalArgs.locationId);
    },
  });
