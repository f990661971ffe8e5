import { instrumentationGlobalAttribute, quietly } from '@corvane/core';
import { deviceInfo, randomUuid } from '@corvane/platform';

/** @public */
export enum MonitoringEvent {
  Navigation = 0,
}

export function initMonitoringService(version: string): void {
  void quietly(() => {
    instrumentationGlobalAttribute('deviceId', deviceInfo.uniqueId());
    instrumentationGlobalAttribute('launchSessionId', randomUuid());
    instrumentationGlobalAttribute('version', version);
  });
}

export function setCustomerIdInMonitoringService(customerId?: string): void {
  void quietly(() => instrumentationGlobalAttribute('customerId', customerId));
}
