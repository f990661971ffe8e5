import { EOrderOption, type StoreInfo, TALLY_EXCEPTION_CODE } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Clock } from '../clock';
import { DAY, HOUR, MINUTE } from '../durations';
import { Refusal } from '../http/Refusal';
import { BOOKING_HORIZON, earliestTime, isServing, SLOT_LENGTH, servesThroughout } from './storeTimes';

const LISTED_DAYS = 3;

const MIN_TIME_UNTIL_SLOT = 2 * MINUTE;

const LONGEST_ASAP_WAIT = 6 * HOUR;

export function createTimeSlots(clock: Clock) {
  const fullTimes = new Set<number>();
  let kitchenDelay = 0;

  const earliest = (store: StoreInfo, option: EOrderOption) => earliestTime(store, option, clock.now()) + kitchenDelay;

  const isFree = (store: StoreInfo, option: EOrderOption, time: number) =>
    !fullTimes.has(time) && isServing(store, option, time);

  function* freeTimes(store: StoreInfo, option: EOrderOption, horizon: number) {
    const first = Math.ceil(earliest(store, option) / SLOT_LENGTH) * SLOT_LENGTH;
    for (let time = first; time < clock.now() + horizon; time += SLOT_LENGTH) {
      if (isFree(store, option, time)) yield time;
    }
  }

  const next = (store: StoreInfo, option: EOrderOption) => freeTimes(store, option, BOOKING_HORIZON).next().value;

  return {
    /** Makes this time slot unavailable at all restaurants. */
    fill(time: string): void {
      fullTimes.add(Date.parse(time));
    },
    /** At all restaurants, each new order is ready this many minutes later than usual. */
    setDelay(minutes: number): void {
      kitchenDelay = minutes * MINUTE;
    },
    list: (store: StoreInfo, option: EOrderOption) => [...freeTimes(store, option, LISTED_DAYS * DAY)],
    next,

    /** The time of an ASAP order, or `undefined` if the restaurant can't take the order now. */
    soonest(brand: Brand, store: StoreInfo, option: EOrderOption): number | undefined {
      const now = clock.now();
      const ready = earliest(store, option);
      // At Mervos and ZAQ, an ASAP order needs a free time slot. Nobix accepts ASAP orders without one.
      const time = brand === 'NOBIX' ? ready : next(store, option);
      if (!time || time > now + LONGEST_ASAP_WAIT || !servesThroughout(store, option, now, time)) return undefined;
      const waitsForSlot = brand === 'ZAQ';
      return waitsForSlot ? time : ready;
    },

    /** Returns the requested time. Throws if the restaurant rejects it. */
    accept(store: StoreInfo, option: EOrderOption, wished: string | undefined): number {
      const time = Date.parse(wished ?? '');
      const timeUntilSlot = time - clock.now();
      if (timeUntilSlot >= MIN_TIME_UNTIL_SLOT && timeUntilSlot < BOOKING_HORIZON && isFree(store, option, time))
        return time;
      const kind = option === EOrderOption.DELIVERY ? 'delivery' : 'pickup';
      throw new Refusal(
        400,
        TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE,
        `This ${kind} time is not available.`,
      );
    },
  };
}
