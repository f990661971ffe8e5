import { deviceInfo } from '@corvane/platform';

function partsOf(version: string): number[] {
  const parts = version.split('.');
  return [0, 1, 2, 3].map((index) => Number(parts[index] ?? 0));
}

/** True if the installed app is older than `version`, such as "5.10.0". */
export function compareVersion(version: unknown): boolean {
  if (typeof version !== 'string') return false;
  const other = partsOf(version);
  const differences = partsOf(deviceInfo.readableVersion()).map((part, index) => part - (other[index] ?? 0));
  return (differences.find((difference) => difference !== 0) ?? 0) < 0;
}
