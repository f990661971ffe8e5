import { isRecord } from './isRecord';

const hasSameType = <Value>(value: unknown, sample: Value): value is Value =>
  typeof value === typeof sample && Array.isArray(value) === Array.isArray(sample) && value !== null;

/**
 * Returns `value` without the parts whose type differs from `sample`. Converts numbers to strings if needed. Keeps
 * fields that `sample` lacks.
 */
function matchSample(sample: unknown, value: unknown): unknown {
  if (typeof sample === 'string' && typeof value === 'number') return String(value);
  if (!hasSameType(value, sample)) return undefined;
  if (Array.isArray(value) && Array.isArray(sample)) {
    // Compare every entry with the sample's first entry, because all entries should have the same type.
    return sample.length > 0
      ? value.map((entry) => matchSample(sample[0], entry)).filter((entry) => entry !== undefined)
      : value;
  }
  if (!isRecord(value) || !isRecord(sample)) return value;
  const fields = Object.entries(value).map(([name, field]) => [
    name,
    name in sample ? matchSample(sample[name], field) : field,
  ]);
  return Object.fromEntries(fields.filter(([, field]) => field !== undefined));
}

/**
 * Returns `value` without the parts whose type differs from `sample`. Use this for data that people edit by hand, such
 * as feature flags.
 */
export function parseBySample<Value>(sample: Value, value: unknown): Value | undefined {
  const read = matchSample(sample, value);
  return hasSameType(read, sample) ? read : undefined;
}
