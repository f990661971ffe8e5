/*
 * Checks the flags and texts of the loyalty tiers with ZAQ's rules and the fallback templates, and
 * passes in 2026 as the current year so that the results don't depend on the clock.
 */
import { ETierCodes, type LoyaltyTier } from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';
import { fallbackConstants } from '../../analytics/experiments/fallbackConstants';

const { ZAQ } = inEachBrand<typeof import('./tierProgress')>(() => require('./tierProgress'));
const TEMPLATES = { ...fallbackConstants.Account, ...fallbackConstants.Offers };

const base = (progressSpend: number) => ({
  tierStatus: { code: ETierCodes.BASE, name: 'Starter', progressSpend },
  nextTier: { name: 'Elite', thresholdSpend: 250 },
});
/**
 * `fields` comes last, so a row can override the spend of 120. There is no next tier, so the goal
 * of 250 comes from the tier itself.
 */
const elite = (fields: LoyaltyTier) => ({
  tierStatus: { code: ETierCodes.ELITE, name: 'Elite', progressSpend: 120, thresholdSpend: 250, ...fields },
});

// 250 - 2.345 is 247.655, shown as $247.66. On December 31, 23:00 at -06:00 is already 05:00 UTC
// on January 1, 2027, so that status doesn't end in 2026, and its bonus counts as unlocked with
// only 120 of 250 spent.
test.each([
  ['no tier', {}, { hasTier: false, hasProgress: false, baseStatusInfo: '' }],
  ['an empty next tier', { nextTier: {} }, { hasProgress: false, baseStatusInfo: '' }],
  ['cents', base(2.345), { message: '$2.35 / $250', baseStatusInfo: 'Spend $247.66 to reach Elite Status' }],
  ['a spend above the threshold', base(255), { baseStatusInfo: 'Spend $0 to reach Elite Status' }],
  [
    'an elite status that ends this year',
    elite({ expirationDate: '2026-12-31T23:00:00Z' }),
    {
      isBonusUnlocked: false,
      eliteHeader: '2026 Elite member',
      message: '$120 / $250',
      eliteStatusInfo: 'Elite status expires 12/31/2026',
      requalificationInfo: 'Progress towards gaining status for 2027',
    },
  ],
  [
    'one that has been earned again',
    elite({ expirationDate: '2026-12-31T23:00:00Z', progressSpend: 250 }),
    { isBonusUnlocked: true, requalificationInfo: '' },
  ],
  [
    'one that ends next year in UTC',
    elite({ expirationDate: '2026-12-31T23:00:00-06:00' }),
    { message: '12 points per dollar unlocked' },
  ],
  ['one without an end', elite({}), { isBonusUnlocked: true, eliteStatusInfo: '' }],
])('%s', (_, tiers, expected) => {
  expect(ZAQ.getTierProgress(tiers, TEMPLATES, 2026)).toMatchObject(expected);
});
