import { isRecord } from './isRecord';

const isOfKind = <Value>(value: unknown, sample: Value): value is Value =>
  typeof value === typeof sample && Array.isArray(value) === Array.isArray(sample) && value !== null;

/** A list's first entry is the sample of all. A record's fields that the sample doesn't name may be anything. */
function fitted(sample: unknown, value: unknown): unknown {
  if (typeof sample === 'string' && typeof value === 'number') return String(value);
  if (!isOfKind(value, sample)) return undefined;
  if (Array.isArray(value) && Array.isArray(sample)) {
    return sample.length > 0
      ? value.map((entry) => fitted(sample[0], entry)).filter((entry) => entry !== undefined)
      : value;
  }
  if (!isRecord(value) || !isRecord(sample)) return value;
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    name in sample ? fitted(sample[name], field) : field,
  ]);
  return Object.fromEntries(fields.filter(([, field]) => field !== undefined));
}

/**
 * Reads what somebody has typed into an outside service. Whatever is of another kind than in the sample is left out, also
 * within records and lists; a number may stand for a text.
 */
export function parseBySample<Value>(sample: Value, value: unknown): Value | undefined {
  const read = fitted(sample, value);
  return isOfKind(read, sample) ? read : undefined;
}
