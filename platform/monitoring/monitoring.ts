import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('monitoring');

export type MonitoringOptions = {
  /** The monitoring service's group of servers, such as "us0". */
  realm: string;
  appName: string;
  accessToken: string;
  environment: string;
  allowInsecureBeacon?: boolean;
  debug?: boolean;
};

/** The stand-in for a service that monitors errors and durations. It sends nothing. */
export const monitoring = {
  start: (options: MonitoringOptions) => record('start', options),
  setGlobalAttribute: (name: string, value: unknown) => record('setGlobalAttribute', name, value),
  reportError: (error: unknown, attributes?: object) => record('reportError', error, attributes),
  trackScreen: (name: string) => record('trackScreen', name),
  /** The record of one action. A real service would measure the time until `end`. */
  startSpan(name: string) {
    const attributes: Record<string, unknown> = {};
    return {
      setAttributes: (more: object) => void Object.assign(attributes, more),
      end: () => record('span', name, attributes),
    };
  },
};
