/*
 * Decides whether a shopper can use a promo code, and remembers what each shopper has applied and
 * used. `judge` is the centre: it combines the sample row with later changes and returns either an
 * offer or the key of a reason. `apply` turns such a key into a refusal, while the lookups turn it
 * into `undefined`. Applied codes are stored as text and judged again at each lookup, so a change
 * or the passing of time affects them at once.
 */
import type { Offer } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import type { Clock } from '../clock';
import { Refusal } from '../http/Refusal';
import type { Account } from '../identity/accounts';
import { hasExpired, isOfferedAt, offerFrom, startsLater } from './offerFrom';
import { type PromoCodeRow, promoCodesOf } from './samplePromoCodes';

/** A guest has no `account`, and is identified by the device id. */
export type Shopper = { brand: Brand; account?: Account; deviceId: string };

/**
 * A guest who signs in gets another id, and with it a separate record of applied and used codes.
 */
export const idOfShopper = ({ brand, account, deviceId }: Shopper): string => account?.id ?? `${brand}-${deviceId}`;

/**
 * The keys are the verdicts of `judge`. Each pair holds the reason code and the message for the
 * response.
 */
const REASONS = {
  unknown: ['LA_Promo_code_is_invalid.', 'This promo code is not valid.'],
  early: ['LA_Promo_code_is_invalid.', 'This promo code is not valid yet.'],
  expired: ['LA_Promo_code_has_expired.', 'This promo code has expired.'],
  used: ['LA_Promo_code_has_already_been_used.', 'You have already used this promo code.'],
  usedUp: ['LA_Promo_code_threshold_has_been_reached.', 'This promo code is no longer available.'],
  elsewhere: ['LA_This_location_is_not_accepting_this_promo_code.', 'This restaurant does not accept this promo code.'],
  guest: ['ERA_Promo_code_is_invalid_for_guests.', 'Sign in to use this promo code.'],
  nobixGuest: ['LA_Promo_code_is_invalid_for_guest.', 'Sign in to use this promo code.'],
} as const;

/** The response to this code says that the promo code service has failed. */
const OUTAGE_CODE = 'OUTAGE';

/**
 * `judge` takes `isUsedUp` and `isWithdrawn` out, and the other fields replace those of the offer.
 */
type CodeChange = Partial<Offer> & Pick<PromoCodeRow, 'isUsedUp'> & { isWithdrawn?: boolean };

const idsOf = (code: string) => ({ id: `offer-${code.toLowerCase()}`, userOfferId: `code-${code.toLowerCase()}` });

export function createPromoCodes(clock: Clock, catalog: Catalog) {
  // The key is the code without the brand, so one change applies to all brands.
  const changes = new Map<string, CodeChange>();
  const records = new Map<string, { applied?: string; betterOfferId?: string; used: Set<string> }>();

  // Stores a new record at once, so that callers can change the returned object and find the
  // change later.
  function recordOf(shopper: Shopper) {
    const record = records.get(idOfShopper(shopper)) ?? { used: new Set<string>() };
    records.set(idOfShopper(shopper), record);
    return record;
  }

  /** Returns the code's offer, or why this customer, or the restaurant with `storeId`, can't use the code. */
  function judge(shopper: Shopper, code: string | undefined, storeId?: string): Offer | keyof typeof REASONS {
    const row = promoCodesOf(shopper.brand).find(({ id }) => id === code);
    // The row's `isUsedUp` is just the default. A change to `false` makes a used-up code available
    // again.
    const { isUsedUp = row?.isUsedUp, isWithdrawn, ...changed } = changes.get(code ?? '') ?? {};
    if (!row || isWithdrawn) return 'unknown';
    // The changes come last so that they win. A changed `endDateTime`, for example, decides the
    // expiry check below.
    const offer = {
      ...offerFrom(row, shopper.brand, catalog, clock.now()),
      ...idsOf(row.id),
      promoCode: row.id,
      points: row.points,
      ...changed,
    };
    // The first reason that applies is returned, so the order matters. An expired code for members
    // tells a guest that it has expired, and not to sign in.
    if (startsLater(offer, clock.now())) return 'early';
    if (hasExpired(offer, clock.now())) return 'expired';
    if (isUsedUp) return 'usedUp';
    if (row.isForMembers && !shopper.account) return shopper.brand === 'NOBIX' ? 'nobixGuest' : 'guest';
    if (recordOf(shopper).used.has(row.id)) return 'used';
    // Without a `storeId`, the restaurant isn't checked. `offerOf` relies on this, so an applied
    // code is still found when no restaurant is known.
    return storeId && !isOfferedAt(offer, storeId) ? 'elsewhere' : offer;
  }

  function offerOf(shopper: Shopper, code: string | undefined): Offer | undefined {
    const verdict = judge(shopper, code);
    return typeof verdict === 'string' ? undefined : verdict;
  }

  return {
    byUserOfferId: (shopper: Shopper, userOfferId: string) =>
      offerOf(shopper, promoCodesOf(shopper.brand).find(({ id }) => idsOf(id).userOfferId === userOfferId)?.id),
    /** Changes a promo code at all brands, also for customers who have already applied it. */
    change(code: string, change: CodeChange): void {
      // The list of Mervos alone decides here whether a code exists.
      if (!promoCodesOf('MERVOS').some(({ id }) => id === code)) throw new Refusal(404, 'NOT_FOUND', `No code ${code}`);
      // Merges with earlier changes to the same code, so fields that aren't mentioned keep their
      // changed values.
      changes.set(code, { ...changes.get(code), ...change });
    },
    // Returns `undefined` if the code has since expired or been withdrawn or used, although the
    // record still holds it.
    appliedBy: (shopper: Shopper) => offerOf(shopper, recordOf(shopper).applied),

    /** The offer that was applied in place of the promo code, because this offer saves more. */
    betterOfferIdOf: (shopper: Shopper) => recordOf(shopper).betterOfferId,
    keepBetterOffer(shopper: Shopper, { userOfferId }: Offer): void {
      recordOf(shopper).betterOfferId = userOfferId;
    },

    apply(shopper: Shopper, code: string, storeId: string): Offer {
      // This comes before `judge`, so the outage response doesn't depend on the shopper or the
      // restaurant. Its `data` is a plain list, unlike the `errors` object of a refused code.
      if (code === OUTAGE_CODE) {
        throw new Refusal(400, 'PROMO_CODE_REFUSED', 'Promo codes cannot be checked right now.', {
          data: [{ code: 'EXTERNAL_ERR' }],
        });
      }
      const verdict = judge(shopper, code, storeId);
      if (typeof verdict === 'string') {
        const [reasonCode, message] = REASONS[verdict];
        throw new Refusal(400, 'PROMO_CODE_REFUSED', message, { data: { errors: [{ reasonCode, message }] } });
      }
      // A shopper has one applied code at a time, and a new one replaces it. After a refusal, the
      // earlier code stays applied.
      recordOf(shopper).applied = code;
      return verdict;
    },

    remove(shopper: Shopper, code: string): void {
      const record = recordOf(shopper);
      // The text must equal the applied code exactly, including upper and lower case.
      if (record.applied !== code) throw new Refusal(400, 'PROMO_CODE_NOT_APPLIED', 'This promo code is not applied.');
      record.applied = undefined;
    },

    setUsed(shopper: Shopper, code: string, isUsed: boolean): void {
      // Picks the method of the set by name. Repeating a call changes nothing.
      recordOf(shopper).used[isUsed ? 'add' : 'delete'](code);
    },
  };
}
