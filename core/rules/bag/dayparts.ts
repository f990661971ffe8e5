import type { BagLine } from '../../domain/records/bagLine';
import { isDateValid } from '../time/compareTimes';
import type { TimeInput } from '../time/inZone';
import { isValidAtTime } from '../time/isValidAtTime';

type TimedLine = Pick<BagLine, 'productId' | 'categoryValidity'>;

const isOfferedAt = (line: TimedLine, time: TimeInput, timeZone?: string) =>
  isValidAtTime({ validityIntervals: line.categoryValidity }, time, timeZone);

/** Which lines the time rules out, and which unavailable ones it brings back. Nothing for "ASAP" or no time. */
export function productsBySelectedTime<Line extends TimedLine>(
  time: TimeInput | null | undefined,
  lines: readonly Line[],
  unavailableLines: readonly Line[] = [],
  timeZone?: string,
) {
  if (!time || !isDateValid(time)) return undefined;
  return {
    unavailableItemsByDate: lines.filter((line) => !isOfferedAt(line, time, timeZone)),
    againAvailableBagItems: unavailableLines.filter(
      (line) => !!line.categoryValidity?.length && isOfferedAt(line, time, timeZone),
    ),
  };
}

/** The products that are not offered at that time. Nothing for "ASAP" or no time. */
export function validateSelectedTimeForProducts(
  time: string | null | undefined,
  lines: readonly TimedLine[],
  timeZone?: string,
): string[] | undefined {
  return productsBySelectedTime(time, lines, [], timeZone)?.unavailableItemsByDate.map(({ productId }) => productId);
}
