import { isRecord } from '@corvane/core';
import { fileStorage } from '@corvane/platform';
import type { RoktAttributes } from './roktPlacements';

const ROKT_DATA = 'ROKT_DATA';

let latest: Promise<unknown> = Promise.resolve();

/** The value is read and written as a whole, so overlapping operations would lose each other's changes. */
function inTurn<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = latest.then(operation, operation);
  latest = result;
  return result;
}

async function readAll(): Promise<Record<string, unknown>> {
  try {
    const stored: unknown = JSON.parse((await fileStorage.getItem(ROKT_DATA)) || '{}');
    return isRecord(stored) ? stored : {};
  } catch {
    return {};
  }
}

/** The fields that have a value, as texts. */
export const toRoktAttributes = (fields: Record<string, unknown>): RoktAttributes =>
  Object.fromEntries(Object.entries(fields).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])));

export const saveAttributesForLaterUseByOrderId = (attributes: RoktAttributes, orderId: string) =>
  inTurn(async () => fileStorage.setItem(ROKT_DATA, JSON.stringify({ ...(await readAll()), [orderId]: attributes })));

export const getSavedAttributesByOrderId = (orderId: string): Promise<RoktAttributes | undefined> =>
  inTurn(async () => {
    const saved = (await readAll())[orderId];
    return isRecord(saved) ? toRoktAttributes(saved) : undefined;
  });

export const clearSavedAttributes = () => inTurn(() => fileStorage.setItem(ROKT_DATA, '{}'));
