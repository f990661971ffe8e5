/*
 * Adds the endpoints that list a customer's offers, activate one, create codes for use in a
 * restaurant, and apply or remove promo codes. Offers, points and promo codes live in the `World`,
 * and this module itself keeps only the in-store codes of each account. Those codes feed back into
 * the list: while one is running, its offer is shown as locked. Applying a promo code can also add
 * points to the account.
 */
import { randomInt } from 'node:crypto';
import {
  type CustomerRewards,
  EOfferStatuses,
  ERewardsActivityType,
  type GuestRewardsResponse,
  type InstoreRedemptionOffer,
  RewardStatus,
} from '@corvane/core/domain';
import { z } from 'zod';
import { perAccount } from '../customers/perAccount';
import { isoOf, MINUTE } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import { deviceInfoSchema } from '../pricing/bagSchemas';
import type { World } from '../world';
import { hasExpired, startsLater } from './offerFrom';

const IN_STORE_CODE_LIFETIME = 15 * MINUTE;
/**
 * Expired codes count too, so a customer can get two codes for an offer in total.
 */
const IN_STORE_CODES_PER_OFFER = 2;

const storeQuery = { location: z.string().optional(), migrationFlagNobixOMS: z.stringbool().optional() };
const listQuery = { ...storeQuery, status: z.enum(RewardStatus).optional() };

const promoBody = z.strictObject({
  customerTimezone: z.string(),
  deviceInfo: deviceInfoSchema,
  location: z.strictObject({ id: z.string() }),
  promocode: z.string(),
});

export function addOfferRoutes(
  endpoint: AddEndpoint,
  { certificates, clock, offers, points, promoCodes }: World,
): void {
  // Codes are added but not removed, because the limit for each offer counts the earlier ones.
  const inStoreCodesOf = perAccount((): InstoreRedemptionOffer[] => []);
  const isRunning = (code: InstoreRedemptionOffer) => clock.now() < Date.parse(code.expirationDateTime);

  endpoint('GET /customer/account/rewards', { query: listQuery }, (call): CustomerRewards => {
    const { brand, account, query } = call;
    const automatic = offers.automaticOf(brand);
    // Guests hold no offers or certificates, so they get just the automatic discounts.
    if (!account) return { offers: automatic, certificates: [], totalCount: automatic.length };

    // The lock is set on copies of the offers below. It therefore disappears by itself when the
    // code expires.
    const running = inStoreCodesOf(account).filter(isRunning);
    const own = offers
      .heldBy(account)
      .filter((offer) => query.status === RewardStatus.ALL || !(offer.redemptionDate || hasExpired(offer, clock.now())))
      .map((offer) => ({ ...offer, isLocked: running.some(({ offerCode }) => offerCode === offer.userOfferId) }));
    // Nobix's newer order system (`migrationFlagNobixOMS`) also returns the applied promo code.
    const promo = query.migrationFlagNobixOMS && promoCodes.appliedBy(call);
    // `totalCount` covers this whole list, including the promo code and the automatic discounts,
    // plus the certificates.
    const all = [...own, ...(promo ? [promo] : []), ...automatic];
    const held = certificates.listOf(account);
    return { offers: all, certificates: held, totalCount: all.length + held.length };
  });

  endpoint(
    'POST /guest/rewards',
    {
      query: { ...listQuery, sellingChannel: z.string() },
      body: z.strictObject({ location: z.string().optional(), deviceId: z.string().min(1) }),
    },
    ({ brand }): GuestRewardsResponse => {
      const autoDiscounts = offers.automaticOf(brand);
      return { autoDiscounts, totalCount: autoDiscounts.length };
    },
  );

  endpoint(
    'PATCH /customer/account/rewards/:id',
    { body: z.strictObject({ code: z.string() }), signedIn: true },
    ({ account, params, body }) => {
      // Both the id in the path and the code in the body must belong to the same offer.
      const offer = offers.heldBy(account).find(({ id, code }) => id === params.id && code === body.code);
      if (!offer || hasExpired(offer, clock.now())) throw new Refusal(404, 'NOT_FOUND', 'This offer is not available.');
      // This changes the stored offer itself, so the next list shows it as active.
      offer.status = EOfferStatuses.ACTIVE;
    },
  );

  endpoint(
    'POST /customer/account/rewards/qrcode',
    { body: z.strictObject({ offerCode: z.string() }), signedIn: true },
    ({ account, body: { offerCode } }) => {
      const offer = offers.heldBy(account).find(({ userOfferId }) => userOfferId === offerCode);
      if (!offer || startsLater(offer, clock.now()) || hasExpired(offer, clock.now()))
        throw new Refusal(404, 'NOT_FOUND', 'This offer is not available.');

      const earlier = inStoreCodesOf(account).filter((code) => code.offerCode === offerCode);
      const running = earlier.find(isRunning);
      // A repeated request gets the same code back and doesn't use up another. This must come
      // before the limit, or the second code couldn't be shown again while it runs. With a first
      // code at 12:00, a request at 12:10 returns it, one at 12:20 creates the second, and one at
      // 12:40 is refused.
      if (running) return running;
      if (offer.redemptionDate || earlier.length >= IN_STORE_CODES_PER_OFFER) {
        const message = 'This deal has been used as often as it can be.';
        throw new Refusal(400, 'LIMIT_REACHED', message, { data: { errors: [{ code: 'LTY08151', message }] } });
      }
      const code = {
        offerCode,
        offerCustomCode: String(randomInt(10_000_000, 100_000_000)),
        expirationDateTime: isoOf(clock.now() + IN_STORE_CODE_LIFETIME),
      };
      inStoreCodesOf(account).push(code);
      return code;
    },
  );

  endpoint('POST /customer/rewards/apply', { query: storeQuery, body: promoBody }, (call) => {
    // `apply` throws if the code is refused, so no points are recorded in that case.
    const offer = promoCodes.apply(call, call.body.promocode, call.body.location.id);
    if (offer.points && call.account) {
      points.record(call.account, { type: ERewardsActivityType.BONUS, points: offer.points, description: offer.name });
      // A code with points works once for each account. Being used, it also no longer counts as
      // applied in `appliedBy`.
      promoCodes.setUsed(call, call.body.promocode, true);
    }
    return { offers: [offer] };
  });

  endpoint('POST /customer/rewards/remove', { body: promoBody }, (call) =>
    promoCodes.remove(call, call.body.promocode),
  );
}
