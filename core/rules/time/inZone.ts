import { DateTime, FixedOffsetZone, IANAZone, SystemZone, type Zone } from 'luxon';

const QUARTER_HOUR_MS = 15 * 60_000;

/** Caches the offsets from UTC, because asking `Intl` for each offset is slow on phones. */
class CachingZone extends IANAZone {
  private readonly offsets = new Map<number, number>();

  override offset(timestamp: number): number {
    // Daylight saving time doesn't begin or end within a quarter of an hour.
    const quarter = Math.floor(timestamp / QUARTER_HOUR_MS);
    const offset = this.offsets.get(quarter) ?? super.offset(quarter * QUARTER_HOUR_MS);
    this.offsets.set(quarter, offset);
    return offset;
  }
}

const zones = new Map<string, Zone>();

/** A missing name stands for the device's time zone, and an unknown name for UTC. */
export function zoneNamed(name?: string | null): Zone {
  if (!name) return SystemZone.instance;
  const zone = zones.get(name) ?? (IANAZone.isValidZone(name) ? new CachingZone(name) : FixedOffsetZone.utcInstance);
  zones.set(name, zone);
  return zone;
}

/** A number means milliseconds since 1970. */
export type TimeInput = string | number | Date | DateTime;

/** Strings in this format are read with `Date.parse`, because Luxon is too slow for hundreds of time slots. */
const INSTANT = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{3})?(Z|[+-]\d\d:\d\d)$/;

/** An ISO string without an offset, such as "2024-06-02T18:00", is read as a local time of this zone. */
export function inZone(time: TimeInput, zoneName?: string | null): DateTime {
  const options = { zone: zoneNamed(zoneName), locale: 'en-US' };
  if (typeof time !== 'string') return DateTime.fromMillis(time.valueOf(), options);
  if (!INSTANT.test(time) && /^\d{4}-?\d\d/.test(time)) return DateTime.fromISO(time.replace(' ', 'T'), options);
  return DateTime.fromMillis(Date.parse(time), options);
}
