import { BRAND_IDS } from '../../../config/brandIds';
import { type CheckoutGateFacts, decideCheckout } from './decideCheckout';

const ALL_WELL: CheckoutGateFacts = {
  isDealUsableHere: true,
  hasUnmetDeal: false,
  isPromoExpired: false,
  isRewardExpired: false,
  isClosed: false,
};

test.each<[keyof typeof BRAND_IDS, Partial<CheckoutGateFacts>, string]>([
  ['Mervos', {}, 'checkout'],
  ['Mervos', { isDealUsableHere: false }, 'dealsAlert'],
  ['Mervos', { hasUnmetDeal: true, isPromoExpired: true }, 'dealsAlert'],
  ['Mervos', { isPromoExpired: true, isRewardExpired: true }, 'checkout'],
  ['ZAQ', { isDealUsableHere: false, isPromoExpired: true }, 'checkout'],
  ['ZAQ', { hasUnmetDeal: true }, 'dealsAlert'],
  ['Nobix', { hasUnmetDeal: true, isClosed: true }, 'dealsAlert'],
  ['Nobix', { hasUnmetDeal: true, isRewardExpired: true }, 'rewardExpiredAlert'],
  ['Nobix', { hasUnmetDeal: true, isPromoExpired: true, isClosed: true }, 'promoExpiredAlert'],
  ['Nobix', { isClosed: true }, 'closedAlert'],
])('%s with %j leads to %s', (brand, facts, outcome) => {
  expect(decideCheckout({ ...ALL_WELL, ...facts }, BRAND_IDS[brand])).toBe(outcome);
});
