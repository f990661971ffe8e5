import { wasCertificateBought } from './wasCertificateBought';

const CATALOG = [
  { id: 'mac', code: 'MAC', title: 'Free Mac', points: 250 },
  { id: 'wings', code: 'WINGS', title: 'Free Wings', points: 250 },
];
const OLD_MAC = { id: 'mac', number: '1' };
const before = { catalog: CATALOG, own: [OLD_MAC], points: 1000 };

test.each([
  { what: 'nothing', now: {}, isBought: false },
  { what: 'points that were earned', now: { points: 1100 }, isBought: false },
  { what: 'a number in the catalog', now: { catalog: [{ id: 'mac', certificateNumber: '2' }] }, isBought: true },
  { what: 'the old number in the catalog', now: { catalog: [{ id: 'mac', certificateNumber: '1' }] }, isBought: false },
  { what: 'a second one in the list', now: { own: [OLD_MAC, { id: 'mac', number: '2' }] }, isBought: true },
  { what: 'one with an id of its own', now: { own: [{ id: 'c-2', name: 'Free Mac', number: '2' }] }, isBought: true },
  { what: 'one that the catalog does not know', now: { own: [{ id: 'c-2', number: '2' }] }, isBought: true },
  { what: 'another one', now: { own: [{ id: 'c-2', name: 'Free Wings', number: '2' }], points: 750 }, isBought: false },
  { what: 'its price', now: { points: 750 }, isBought: true },
  { what: 'more than its price', now: { points: 500 }, isBought: true },
  { what: 'its price after a while', now: { points: 750 }, isLongAfterAttempt: true, isBought: true },
  { what: 'more than its price after a while', now: { points: 700 }, isLongAfterAttempt: true, isBought: false },
])('a change of $what shows the purchase: $isBought', ({ now, isLongAfterAttempt, isBought }) => {
  expect(wasCertificateBought(['mac'], before, { ...before, ...now }, isLongAfterAttempt)).toBe(isBought);
});
