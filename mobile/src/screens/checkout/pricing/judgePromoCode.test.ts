import { judgePromoCode } from './judgePromoCode';

const granted = (promocode?: string) => [{ promocode, applied: { success: true } }];

test.each([
  { code: 'SAVE10', points: 0, discounts: undefined, verdict: 'expired' },
  { code: 'SAVE10', points: 0, discounts: [], verdict: 'expired' },
  { code: 'PTS100', points: 0, discounts: undefined, verdict: undefined },
  { code: 'FRC1', points: 0, discounts: undefined, verdict: undefined },
  { code: 'BONUS', points: 50, discounts: undefined, verdict: undefined },
  { code: 'SAVE10', points: 0, discounts: granted('SAVE10'), verdict: undefined },
  { code: 'SAVE10', points: 0, discounts: granted(), verdict: 'betterOffer' },
  { code: 'SAVE10', points: 0, discounts: [{ applied: { success: false } }], verdict: undefined },
])('$code with the discounts $discounts: $verdict', ({ code, points, discounts, verdict }) => {
  expect(judgePromoCode({ code, points, userOfferId: code }, { fulfillment: {}, discounts })).toBe(verdict);
});
