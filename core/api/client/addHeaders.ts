import type { CoreConfig } from '../../CoreConfig';

export async function addHeaders(headers: Headers, config: CoreConfig, token?: string): Promise<void> {
  const botDefenceHeaders = await config.getExtraHeaders?.().catch(() => undefined);
  setHeaders(headers, botDefenceHeaders);
  setHeaders(headers, { 'channel-id': config.sellingChannel, brandId: config.brandId });
  if (token && !headers.has('Authorization')) headers.set('Authorization', `Bearer ${token}`);
  if (config.expApiKey) setHeaders(headers, { 'CORV-API-KEY': config.expApiKey, 'Session-Id': config.deviceId });
  if (config.oaAppCarry && config.oaEnabled) headers.set('CORV-CHANNEL', config.oaAppCarry);
}

export function setHeaders(headers: Headers, values: Record<string, string> = {}): void {
  for (const [name, value] of Object.entries(values)) headers.set(name, value);
}
