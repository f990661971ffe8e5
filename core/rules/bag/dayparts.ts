import type { BagLine } from '../../domain/records/bagLine';
import { isDateValid } from '../time/compareTimes';
import { isValidAtTime } from '../time/isValidAtTime';

type TimedLine = Pick<BagLine, 'productId' | 'categoryValidity'>;

/** The products that are not offered at that time. Nothing for "ASAP" or no time. */
export function validateSelectedTimeForProducts(
  time: string | null | undefined,
  lines: readonly TimedLine[],
  timeZone?: string,
): string[] | undefined {
  if (!time || !isDateValid(time)) return undefined;
  return lines
    .filter(({ categoryValidity }) => !isValidAtTime({ validityIntervals: categoryValidity }, time, timeZone))
    .map(({ productId }) => productId);
}
