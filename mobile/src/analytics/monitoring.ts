import { ignoreErrors, instrumentationGlobalAttribute } from '@corvane/core';
import { deviceInfo, randomUuid } from '@corvane/platform';

/** Not used by the app itself, only by tests, developer tools or an `index.ts`. @public */
export enum MonitoringEvent {
  Navigation = 0,
}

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
