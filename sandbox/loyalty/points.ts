import { ERewardsActivityType, ETierCodes, type LoyaltyProfile, type PointsActivityEntry } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { DAY, isoOf } from '../durations';
import type { Account, Accounts } from '../identity/accounts';
import { type Cents, sum, toCents, toDollars } from '../money';
import { sampleActivity } from './sampleActivity';

const BASE_TIER = { code: ETierCodes.BASE, name: 'Starter' };
const ELITE_TIER = { code: ETierCodes.ELITE, name: 'All-Star' };
const ELITE_SPEND = toCents(300);
const POINTS_PER_DOLLAR = { base: 10, eliteBonus: 2 };

/** Points expire this long after the last change of the balance. */
const POINTS_LIFETIME = 180 * DAY;

const SAMPLE_SPEND = toCents(212.4);

type Ledger = {
  spend: Cents;
  entries: PointsActivityEntry[];
  /** For example, the member joined before there were tiers. */
  hasNoTier?: boolean;
  /** True if a test has set the tier 'ELITE' by `points.change`. The customer then stays elite. */
  keepsElite?: boolean;
  tierEndsAt?: string;
  pointsEndAt?: string;
};

type LedgerChange = Pick<Ledger, 'tierEndsAt' | 'pointsEndAt'> & {
  balance?: number;
  tier?: 'BASE' | 'ELITE' | 'none';
  /** Replaces the amount that the customer has spent, in dollars. A high amount makes the customer elite. */
  spend?: number;
};

type Entry = Omit<PointsActivityEntry, 'createdDate'>;

export type PointsManager = ReturnType<typeof createPoints>;

/** A customer's balance is the sum of all entries in the points history. */
export function createPoints(clock: Clock, accounts: Accounts) {
  const ledgerOf = perAccount(
    (_account, isSample): Ledger => ({
      spend: isSample ? SAMPLE_SPEND : 0,
      entries: isSample ? sampleActivity(clock.now()) : [],
    }),
  );

  const total = (entries: PointsActivityEntry[]) => sum(entries, ({ points = 0 }) => points);
  const expiryOf = ({ entries, pointsEndAt }: Ledger) =>
    pointsEndAt ? Date.parse(pointsEndAt) : Date.parse(entries.at(-1)?.createdDate ?? '') + POINTS_LIFETIME;
  const tierOf = (account: Account) =>
    ledgerOf(account).keepsElite || ledgerOf(account).spend >= ELITE_SPEND ? ELITE_TIER : BASE_TIER;

  /** The oldest entry first. Adds an entry if the points have expired. */
  function activityOf(account: Account): PointsActivityEntry[] {
    const ledger = ledgerOf(account);
    const { entries } = ledger;
    if (total(entries) > 0 && clock.now() >= expiryOf(ledger)) {
      const createdDate = isoOf(expiryOf(ledger));
      entries.push({
        createdDate,
        type: ERewardsActivityType.EXPIRED,
        points: -total(entries),
        description: 'Expired',
      });
    }
    return entries;
  }

  function record(account: Account, entry: Entry): void {
    activityOf(account).push({ ...entry, createdDate: isoOf(clock.now()), tierCode: tierOf(account).code });
    ledgerOf(account).pointsEndAt = undefined;
  }

  return {
    activityOf,
    record,
    balanceOf: (account: Account) => total(activityOf(account)),

    /** Returns the number of added points. */
    earn(account: Account, spent: Cents, details: Entry): number {
      const pointsAt = (rate: number) => Math.floor((spent * rate) / 100);
      const pointsDetails = [{ type: 'BASE', amount: pointsAt(POINTS_PER_DOLLAR.base) }];
      if (tierOf(account) === ELITE_TIER) {
        pointsDetails.push({ type: 'TIER_BONUS', amount: pointsAt(POINTS_PER_DOLLAR.eliteBonus) });
      }
      const points = sum(pointsDetails, ({ amount }) => amount);
      record(account, { ...details, type: ERewardsActivityType.BASE_EARN, points, pointsDetails });
      ledgerOf(account).spend += spent;
      return points;
    },

    takeBack(account: Account, spent: Cents, points: number): void {
      ledgerOf(account).spend -= spent;
      record(account, { type: ERewardsActivityType.ADJUSTMENT, points: -points, description: 'Order canceled' });
    },

    change(brand: Brand, email: string, { balance, tier, spend, ...dates }: LedgerChange): void {
      const account = accounts.named(brand, email);
      const ledger = ledgerOf(account);
      if (balance !== undefined) {
        record(account, {
          type: ERewardsActivityType.ADJUSTMENT,
          points: balance - total(activityOf(account)),
          description: 'Adjustment',
        });
      }
      if (tier)
        Object.assign(ledger, {
          hasNoTier: tier === 'none',
          keepsElite: tier === 'ELITE',
          spend: tier === 'ELITE' ? ELITE_SPEND : 0,
        });
      if (spend !== undefined) ledger.spend = toCents(spend);
      Object.assign(ledger, dates);
    },

    profileOf(account: Account): LoyaltyProfile {
      const entries = activityOf(account);
      const ledger = ledgerOf(account);
      const tier = tierOf(account);
      const thresholdSpend = toDollars(ELITE_SPEND);
      return {
        pointsBalance: total(entries),
        pointsExpiringDate: total(entries) > 0 ? isoOf(expiryOf(ledger)) : undefined,
        tierInformation: ledger.hasNoTier
          ? undefined
          : {
              tierStatus: {
                ...tier,
                thresholdSpend,
                progressSpend: toDollars(ledger.spend),
                expirationDate: ledger.tierEndsAt ?? `${new Date(clock.now()).getUTCFullYear() + 1}-12-31T23:59:59Z`,
              },
              nextTier: tier === BASE_TIER ? { ...ELITE_TIER, thresholdSpend } : undefined,
            },
        tierConfiguration: { tiers: [BASE_TIER, ELITE_TIER] },
      };
    },
  };
}
