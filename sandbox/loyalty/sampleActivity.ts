/*
 * Builds a points history for one customer, with dates counted back from the `now` that the caller
 * passes in. `ACTIVITY` holds the rows in short form, and `sampleActivity` turns each into an
 * entry and spreads the optional receipt details over it. The two purchases carry such details,
 * whose points and totals agree with their rows. The spread copies the top level only, so the
 * results of all calls share the nested receipt objects.
 */
import { ERewardsActivityType, ETierCodes, type PointsActivityEntry } from '@corvane/core/domain';
import { DAY, isoOf } from '../durations';

const { ADJUSTMENT, BASE_EARN, BONUS, CANCELLED_CERTIFICATE, CERTIFICATE_REDEMPTION, EXPIRED } = ERewardsActivityType;

type Details = Partial<PointsActivityEntry>;

const AT_THE_LOOP = { storeId: '2001', storeLocation: '124 West Madison Street' };
/**
 * The team dinner uses this twice. Its lines and child items add up to $96, and two times $3 off
 * gives the total of 90.
 */
const THREE_OFF = { code: 'amount-off', title: '$3 Off Wings' };

// biome-ignore format: one line of the receipt a row
const TEAM_DINNER: Details = {
  ...AT_THE_LOOP,
  tierCode: ETierCodes.ELITE,
  pointsDetails: [{ type: 'BONUS', amount: 100 }, { type: 'BASE', amount: 900 }, { type: 'TIER_BONUS', amount: 180 }],
  offers: [THREE_OFF, THREE_OFF],
  certificates: [{ certificateNumber: '69990417', title: 'Free Pretzel Bats' }],
  transaction: {
    number: '4127',
    total: 90,
    tax: 9.23,
    pointsEligibleTotal: 90,
    details: [
      { lineId: 1, quantity: 2, description: 'Bone-In Wings', value: 52.98, childItems: [{ lineId: 2, quantity: 2, description: 'Honey Ember', value: 0, childItems: [{ lineId: 3, quantity: 1, description: 'Extra Sauce', value: 0.75 }] }] },
      { lineId: 4, quantity: 1, description: 'Split Decision Platter', value: 32.99, childItems: [{ lineId: 5, quantity: 1, description: 'Pitcher of Cola', value: 5 }] },
      { lineId: 6, quantity: 1, description: 'Potato Puffs', value: 4.28 },
      { lineId: 7, quantity: 1, description: 'Pretzel Bats', value: 0 },
    ],
  },
};

/**
 * The 420 points are 10 for each of the 42 dollars. A line's `value` covers its whole quantity,
 * here 6 units for $42.
 */
const RECEIPT: Details = {
  ...AT_THE_LOOP,
  tierCode: ETierCodes.BASE,
  pointsDetails: [{ type: 'BASE', amount: 420 }],
  transaction: {
    number: '5310',
    total: 42,
    tax: 4.31,
    pointsEligibleTotal: 42,
    details: [{ lineId: 1, quantity: 6, description: 'Extra Innings IPA', value: 42 }],
  },
};

/**
 * Points are signed, so spent and expired points are negative. In this order the running balance
 * never drops below zero, and the cancelled certificate gives back the 350 points of the row
 * before it.
 */
const ACTIVITY: [
  daysAgo: number,
  type: ERewardsActivityType,
  points: number,
  description: string,
  details?: Details,
][] = [
  [340, BONUS, 200, 'Birthday bonus'],
  [160, EXPIRED, -200, 'Expired'],
  [150, BONUS, 500, 'Welcome back'],
  [96, BASE_EARN, 1180, 'Team dinner', TEAM_DINNER],
  [60, CERTIFICATE_REDEMPTION, -750, 'Free starter'],
  [34, CERTIFICATE_REDEMPTION, -350, 'Free fries'],
  [33, CANCELLED_CERTIFICATE, 350, 'Free fries'],
  [21, BASE_EARN, 420, 'Receipt', RECEIPT],
  [12, ADJUSTMENT, 100, 'Sorry for the wait'],
  [5, CERTIFICATE_REDEMPTION, -250, 'Reward'],
];

/** The oldest entry first. The sum is 1,200 points. */
export const sampleActivity = (now: number): PointsActivityEntry[] =>
  ACTIVITY.map(([daysAgo, type, points, description, details]) => ({
    createdDate: isoOf(now - daysAgo * DAY),
    type,
    points,
    description,
    ...details,
  }));
