/*
 * Checks two sets of rules from this folder with tables: how many points a subtotal would have
 * earned, and which source supplies the pickup steps for a brand.
 */
import { inEachBrand } from '../../../../testing/inEachBrand';
import { estimatePoints } from './pointsEstimate';

// The rows sit on the limits. Exactly 10 earns nothing, while 10.01 does; per dollar, 23.45 makes
// 234.5 points and is rounded down, while 23.46 makes 234.6 and is rounded up.
test.each`
  subTotal | isPerDollar | points
  ${10}    | ${false}    | ${undefined}
  ${10.01} | ${false}    | ${100}
  ${29.99} | ${false}    | ${200}
  ${0}     | ${true}     | ${undefined}
  ${0.05}  | ${true}     | ${0}
  ${23.45} | ${true}     | ${234}
  ${23.46} | ${true}     | ${235}
`('a subtotal of $subTotal would have earned $points points (per dollar: $isPerDollar)', (row) => {
  expect(estimatePoints(row.subTotal, row.isPerDollar)).toBe(row.points);
});

/**
 * The module is required inside the callback, not imported above, so that it can be loaded for
 * each brand. The calls below leave out the `brand` argument and depend on that.
 */
const builds = inEachBrand<typeof import('./pickupSteps')>(() => require('./pickupSteps'));

test.each<[keyof typeof builds, object, RegExp]>([
  ['Mervos', { order: { instructions: ['Own'] }, configuredSteps: ['Configured'] }, /^Own$/],
  ['Mervos', { configuredSteps: ['Configured'] }, /^Configured$/],
  ['Mervos', { order: { fulfillment: { pickupInstructions: ['Stored'] } } }, /^Stored$/],
  ['Mervos', {}, /proceed to the drive-thru$/],
  ['ZAQ', { order: { instructions: [] }, configuredSteps: ['Configured'] }, /^Tell the team member/],
  ['Nobix', { expectsCheckIn: true }, /^Tap Check-In/],
  ['Nobix', { order: { instructions: ['Check in'] }, hasArrived: true, stallNumber: 7 }, /^Our crew member/],
  ['Nobix', { order: { instructions: ['Check in'] }, hasArrived: true, stallNumber: null }, /^Locate the red button/],
  [
    'Nobix',
    { order: { instructions: ['Check in'] }, hasArrived: true, configuredSteps: ['Configured'] },
    /^Configured$/,
  ],
])('%s: the pickup steps for %j end with %s', (brand, situation, lastLine) => {
  // `situation` comes last to override the defaults, and an `order` in it replaces the empty one
  // as a whole.
  const lines = builds[brand].getPickupSteps({
    order: {},
    configuredSteps: [],
    expectsCheckIn: false,
    ...situation,
  });
  expect(lines.at(-1)).toMatch(lastLine);
});
