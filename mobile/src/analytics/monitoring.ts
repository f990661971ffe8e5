import { ignoreErrors, instrumentationGlobalAttribute } from '@corvane/core';
import { deviceInfo, randomUuid } from '@corvane/platform';

/** All later entries contain the device's id, the app's version and a new id for this launch. */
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
