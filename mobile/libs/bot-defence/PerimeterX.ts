import { isRecord } from '@corvane/core';
import { botDefence } from '@corvane/platform';
import { isSwitchOn } from '../../src/config/BuildConfig';

const isEnabled = isSwitchOn('PERIMETER_X_ENABLED');

/** The service against bots, with the functions that the request client calls. */
export const PerimeterX = {
  /** Resolves with no headers if the service fails. The request is sent anyway. */
  async getHTTPHeaders(): Promise<Record<string, string>> {
    if (!isEnabled) return {};
    try {
      const headers: unknown = JSON.parse(await botDefence.getHTTPHeaders());
      if (!isRecord(headers)) return {};
      return Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]));
    } catch {
      return {};
    }
  },

  /** Handles the response to a rejected request. Resolves with "solved" if the app should send the request again. */
  handleErrorResponse: async (data: unknown, status: number, url: string): Promise<string> =>
    isEnabled ? botDefence.handleResponse(JSON.stringify(data ?? null), status, url) : 'false',
};
