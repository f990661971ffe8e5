import { isRecord } from './isRecord';

const hasSameType = <Value>(value: unknown, sample: Value): value is Value =>
  typeof value === typeof sample && Array.isArray(value) === Array.isArray(sample) && value !== null;

/**
 * Returns the value without the fields and list entries whose type differs from the sample's. The sample's first list
 * entry stands for all entries. Fields that the sample doesn't have are kept.
 */
function matchSample(sample: unknown, value: unknown): unknown {
  if (typeof sample === 'string' && typeof value === 'number') return String(value);
  if (!hasSameType(value, sample)) return undefined;
  if (Array.isArray(value) && Array.isArray(sample)) {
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
 * Checks a value that people edit in an external service, such as a feature flag. Removes all parts whose type differs
 * from the `sample`, and returns `undefined` if the whole value has another type. If the sample has a string, a number
 * is converted to a string.
 */
export function parseBySample<Value>(sample: Value, value: unknown): Value | undefined {
  const read = matchSample(sample, value);
  return hasSameType(read, sample) ? read : undefined;
}
