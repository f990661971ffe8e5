import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('monitoring');

export type MonitoringOptions = {
  /** The monitoring service's group of servers that receives the data, such as "us0". */
  realm: string;
  appName: string;
  accessToken: string;
  environment: string;
  allowInsecureBeacon?: boolean;
  debug?: boolean;
};

/** The stand-in for the service that monitors errors and durations. It sends nothing, but tests can check the calls. */
export const monitoring = {
  start: (options: MonitoringOptions) => record('start', options),
  setGlobalAttribute: (name: string, value: unknown) => record('setGlobalAttribute', name, value),
  reportError: (error: unknown, attributes?: object) => record('reportError', error, attributes),
  trackScreen: (name: string) => record('trackScreen', name),
  /**
   * Starts a span, the record of one action and its duration. A real service would measure the time until `end` is
   * called.
   */
  startSpan(name: string) {
    const attributes: Record<string, unknown> = {};
    return {
      setAttributes: (more: object) => void Object.assign(attributes, more),
      end: () => record('span', name, attributes),
    };
  },
};
