import { isRecord } from './isRecord';

const hasSameType = <Value>(value: unknown, sample: Value): value is Value =>
  typeof value === typeof sample && Array.isArray(value) === Array.isArray(sample) && value !== null;

/**
 * Returns the parts of the value whose type is the same as in the sample. The first entry of a sample list stands for
 * all entries. Fields that the sample doesn't have may be of any type.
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
 * Reads a value that people edit in an outside service, and that may have any type. Drops all values, also in records
 * and lists, whose type differs from the `sample`. Numbers are converted to strings if the sample has a string.
 */
export function parseBySample<Value>(sample: Value, value: unknown): Value | undefined {
  const read = matchSample(sample, value);
  return hasSameType(read, sample) ? read : undefined;
}
