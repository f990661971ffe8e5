import { isRecord } from '@corvane/core';
import { botDefence } from '@corvane/platform';
import { isSwitchOn } from '../../src/config/BuildConfig';

const isEnabled = isSwitchOn('PERIMETER_X_ENABLED');

export const PerimeterX = {
  /** Resolves with no headers if the service fails, so that the request is sent anyway. */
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

  /** Resolves with "solved" if the app should send the rejected request again. */
  handleErrorResponse: async (data: unknown, status: number, url: string): Promise<string> =>
    isEnabled ? botDefence.handleResponse(JSON.stringify(data ?? null), status, url) : 'false',
};
