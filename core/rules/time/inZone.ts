import { DateTime, FixedOffsetZone, IANAZone, SystemZone, type Zone } from 'luxon';

const QUARTER_HOUR_MS = 15 * 60_000;

/** Luxon asks Intl for every offset, which is slow on phones. Offsets change only on a quarter hour. */
class CachingZone extends IANAZone {
  private readonly offsets = new Map<number, number>();

  override offset(timestamp: number): number {
    const quarter = Math.floor(timestamp / QUARTER_HOUR_MS);
    const offset = this.offsets.get(quarter) ?? super.offset(quarter * QUARTER_HOUR_MS);
    this.offsets.set(quarter, offset);
    return offset;
  }
}

const zones = new Map<string, Zone>();

/** For luxon's `zone` option. No name gives the device's zone, an unknown name UTC. */
export function zoneNamed(name?: string | null): Zone {
  if (!name) return SystemZone.instance;
  const zone = zones.get(name) ?? (IANAZone.isValidZone(name) ? new CachingZone(name) : FixedOffsetZone.utcInstance);
  zones.set(name, zone);
  return zone;
}

/** A date text, milliseconds since the epoch, or a date object. */
export type TimeInput = string | number | Date | DateTime;

/** The form of the back end's times. The engine reads it far faster than luxon, and a week of time slots has hundreds. */
const INSTANT = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{3})?(Z|[+-]\d\d:\d\d)$/;

/** The time as seen in the zone, in English. A text without an offset is a wall-clock time there. May be invalid. */
export function inZone(time: TimeInput, zoneName?: string | null): DateTime {
  const options = { zone: zoneNamed(zoneName), locale: 'en-US' };
  if (typeof time !== 'string') return DateTime.fromMillis(time.valueOf(), options);
  if (!INSTANT.test(time) && /^\d{4}-?\d\d/.test(time)) return DateTime.fromISO(time.replace(' ', 'T'), options);
  return DateTime.fromMillis(Date.parse(time), options);
}
