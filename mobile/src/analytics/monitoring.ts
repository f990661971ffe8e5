import { ignoreErrors, instrumentationGlobalAttribute } from '@corvane/core';
import { deviceInfo, randomUuid } from '@corvane/platform';

/** The kinds of events for the monitoring service. Not used at present. @public */
export enum MonitoringEvent {
  Navigation = 0,
}

/**
 * Adds three values to all later log entries of the monitoring service: the device's id, a new id for this start of the
 * app, and the app's version.
 */
export function initMonitoringService(version: string): void {
  void ignoreErrors(() => {
    instrumentationGlobalAttribute('deviceId', deviceInfo.uniqueId());
    instrumentationGlobalAttribute('launchSessionId', randomUuid());
    instrumentationGlobalAttribute('version', version);
  });
}

export function setCustomerIdInMonitoringService(customerId?: string): void {
  void ignoreErrors(() => instrumentationGlobalAttribute('customerId', customerId));
}
