import { ERewardsActivityType, ETierCodes, type LoyaltyProfile, type PointsActivityEntry } from '@corvane/core/domain';
import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { DAY, isoOf } from '../durations';
import type { Account } from '../identity/accounts';
import { type Cents, sum, toCents, toDollars } from '../money';

const BASE_TIER = { code: ETierCodes.BASE, name: 'Starter' };
const ELITE_TIER = { code: ETierCodes.ELITE, name: 'All-Star' };
const ELITE_SPEND = toCents(300);
const POINTS_PER_DOLLAR = { base: 10, eliteBonus: 2 };

/** Counted from the last change of the balance. */
const POINTS_LIFETIME = 180 * DAY;

const SAMPLE_SPEND = toCents(212.4);

const SAMPLE_ACTIVITY: [daysAgo: number, type: ERewardsActivityType, points: number, description: string][] = [
  [150, ERewardsActivityType.BONUS, 500, 'Welcome bonus'],
  [96, ERewardsActivityType.BASE_EARN, 1180, 'Team dinner'],
  [60, ERewardsActivityType.CERTIFICATE_REDEMPTION, -750, 'Free starter'],
  [21, ERewardsActivityType.BASE_EARN, 420, 'Receipt'],
  [12, ERewardsActivityType.ADJUSTMENT, 100, 'Sorry for the wait'],
  [5, ERewardsActivityType.CERTIFICATE_REDEMPTION, -250, 'Reward'],
];

type Entry = Omit<PointsActivityEntry, 'createdDate'>;

export type Points = ReturnType<typeof createPoints>;

/** The balance is the sum of a customer's activity. */
export function createPoints(clock: Clock) {
  const ledgerOf = perAccount((_account, isSample) => ({
    spend: isSample ? SAMPLE_SPEND : 0,
    entries: (isSample ? SAMPLE_ACTIVITY : []).map(
      ([daysAgo, type, points, description]): PointsActivityEntry => ({
        createdDate: isoOf(clock.now() - daysAgo * DAY),
        type,
        points,
        description,
      }),
    ),
  }));

  const total = (entries: PointsActivityEntry[]) => sum(entries, ({ points = 0 }) => points);
  const expiryOf = (entries: PointsActivityEntry[]) => Date.parse(entries.at(-1)?.createdDate ?? '') + POINTS_LIFETIME;
  const tierOf = (account: Account) => (ledgerOf(account).spend >= ELITE_SPEND ? ELITE_TIER : BASE_TIER);

  /** Oldest first. */
  function activityOf(account: Account): PointsActivityEntry[] {
    const { entries } = ledgerOf(account);
    if (total(entries) > 0 && clock.now() >= expiryOf(entries)) {
      const createdDate = isoOf(expiryOf(entries));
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
  }

  return {
    activityOf,
    record,
    balanceOf: (account: Account) => total(activityOf(account)),

    /** Gives the points that the purchase has earned. */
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

    profileOf(account: Account): LoyaltyProfile {
      const entries = activityOf(account);
      const tier = tierOf(account);
      const thresholdSpend = toDollars(ELITE_SPEND);
      return {
        pointsBalance: total(entries),
        pointsExpiringDate: total(entries) > 0 ? isoOf(expiryOf(entries)) : undefined,
        tierInformation: {
          tierStatus: {
            ...tier,
            thresholdSpend,
            progressSpend: toDollars(ledgerOf(account).spend),
            expirationDate: `${new Date(clock.now()).getUTCFullYear() + 1}-12-31T23:59:59Z`,
          },
          nextTier: tier === BASE_TIER ? { ...ELITE_TIER, thresholdSpend } : undefined,
        },
        tierConfiguration: { tiers: [BASE_TIER, ELITE_TIER] },
      };
    },
  };
}
