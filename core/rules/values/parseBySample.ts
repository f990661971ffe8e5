import { isRecord } from './isRecord';

const hasSameType = <Value>(value: unknown, sample: Value): value is Value =>
  typeof value === typeof sample && Array.isArray(value) === Array.isArray(sample) && value !== null;

/** Omits parts whose type differs from `sample`. Keeps fields that `sample` lacks. */
function matchSample(sample: unknown, value: unknown): unknown {
  if (typeof sample === 'string' && typeof value === 'number') return String(value);
  if (!hasSameType(value, sample)) return undefined;
  if (Array.isArray(value) && Array.isArray(sample)) {
    // All entries should have the same type as the sample's first entry.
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

/** Omits parts whose type differs from `sample`. For data that people edit by hand, such as feature flags. */
export function parseBySample<Value>(sample: Value, value: unknown): Value | undefined {
  const read = matchSample(sample, value);
  return hasSameType(read, sample) ? read : undefined;
}
