import { findPromoCodeProblem } from './findPromoCodeProblem';

const ofCode = (success?: boolean) => ({
  promocode: 'SAVE10',
  applied: success === undefined ? undefined : { success },
});
const ofOffer = { code: 'an-offer', applied: { success: true } };

test.each([
  { code: 'SAVE10', points: 0, discounts: undefined, verdict: 'expired' },
  { code: 'SAVE10', points: 0, discounts: [], verdict: 'expired' },
  { code: 'PTS100', points: 0, discounts: undefined, verdict: undefined },
  { code: 'FRC1', points: 0, discounts: undefined, verdict: undefined },
  { code: 'BONUS', points: 50, discounts: undefined, verdict: undefined },
  { code: 'SAVE10', points: 0, discounts: [ofCode(true)], verdict: undefined },
  { code: 'SAVE10', points: 0, discounts: [ofCode()], verdict: undefined },
  { code: 'SAVE10', points: 0, discounts: [ofCode(false)], verdict: 'expired' },
  { code: 'SAVE10', points: 0, discounts: [ofOffer], verdict: 'betterOffer' },
  { code: 'SAVE10', points: 0, discounts: [ofCode(false), ofOffer], verdict: 'betterOffer' },
])('$code with the discounts $discounts: $verdict', ({ code, points, discounts, verdict }) => {
  expect(findPromoCodeProblem({ id: 'an-id', code, points }, { fulfillment: {}, discounts })).toBe(verdict);
});
