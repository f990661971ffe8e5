/*
 * Decides whether an offer can be applied to an order and records that it was used. Held offers,
 * certificates and promo codes go through `usableOffer`, while automatic discounts are filtered by
 * `runningAutoDiscounts`; both rely on `isRunning` for the time of day. `setRedeemed` writes the
 * mark that makes a used offer fail the check next time, and takes it back when an order is
 * undone.
 */
import { EOfferStatuses, type Offer, type StoreInfo } from '@corvane/core/domain';
import type { Brand } from '../brand';
import { isoOf } from '../durations';
import { isWithinHours } from '../orders/storeTimes';
import type { World } from '../world';
import { hasExpired, isOfferedAt, startsLater } from './offerFrom';
import type { Shopper } from './promoCodes';

/**
 * Reshapes the offer's time ranges into opening hours, so that the store-hours check can be
 * reused. An offer with no ranges, or an empty list of them, runs at all times.
 */
function isRunning({ redemptionTimeRanges }: Offer, store: StoreInfo, now: number): boolean {
  const hours = redemptionTimeRanges?.map(({ weekday, startTime, endTime }) => ({
    dayOfWeek: weekday,
    openTime: startTime,
    closeTime: endTime,
  }));
  return !hours?.length || isWithinHours(hours, store, now);
}

/** Doesn't check whether the bag contains the required dishes. */
export function usableOffer(
  world: World,
  shopper: Shopper,
  store: StoreInfo,
  userOfferId: string,
  orderTime: number,
): Offer | undefined {
  const { account } = shopper;
  // Guests have no account and so hold nothing, but they can still use a promo code through the
  // fallback below.
  const held = account ? [...world.offers.heldBy(account), ...world.certificates.offersOf(account)] : [];
  const offer =
    held.find((one) => one.userOfferId === userOfferId) ?? world.promoCodes.byUserOfferId(shopper, userOfferId);
  const isUsable =
    offer?.status === EOfferStatuses.ACTIVE &&
    offer.isRedeemableOnline &&
    !offer.redemptionDate &&
    !startsLater(offer, world.clock.now()) &&
    !hasExpired(offer, world.clock.now()) &&
    isOfferedAt(offer, store.storeId) &&
    // At Nobix, the offer must be valid now. At other brands, the time for which the customer orders counts.
    isRunning(offer, store, shopper.brand === 'NOBIX' ? world.clock.now() : orderTime);
  return isUsable ? offer : undefined;
}

export const runningAutoDiscounts = ({ clock, offers }: World, brand: Brand, store: StoreInfo): Offer[] =>
  offers.automaticOf(brand).filter((offer) => isRunning(offer, store, clock.now()));

/**
 * A promo code's use is recorded per shopper, other offers carry the date themselves. Clearing the
 * date makes `usableOffer` accept the offer again.
 */
export function setRedeemed({ clock, promoCodes }: World, shopper: Shopper, offer: Offer, isRedeemed: boolean): void {
  if (offer.promoCode) promoCodes.setUsed(shopper, offer.promoCode, isRedeemed);
  else offer.redemptionDate = isRedeemed ? isoOf(clock.now()) : undefined;
}
