import { isRecord, textAt } from '../rules/values/isRecord';

const MAX_LENGTH = 2500;
const NATIVE_STACKS = new Set(['nativeStackIOS', 'nativeStackAndroid']);

/** Includes the `message` of an `Error`, which isn't enumerable. */
export const entriesWithMessage = (record: object): [string, unknown][] =>
  Object.entries(record instanceof Error ? { ...record, message: record.message } : record);

/** Leaves out functions, and the stacks of iOS and Android code, which are too long for the log. */
export const sanitizeError = (error: object): Record<string, unknown> =>
  Object.fromEntries(
    entriesWithMessage(error).filter(([key, value]) => !NATIVE_STACKS.has(key) && typeof value !== 'function'),
  );

function textOf(error: unknown): string {
  if (typeof error === 'string') return error;
  try {
    const json = JSON.stringify(isRecord(error) && !Array.isArray(error) ? sanitizeError(error) : error);
    if (json === undefined) throw new TypeError('The value has no JSON form');
    return json;
  } catch (failure) {
    return `Logger fail: ${textAt(failure, 'message') ?? ''}, Error: ${textAt(error, 'message') ?? ''}`;
  }
}

/** Normally returns JSON. A long string is cut off. */
export const stringifyError = async (error: unknown): Promise<string> => textOf(error).slice(0, MAX_LENGTH);
