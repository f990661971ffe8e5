import { applyMask, type MaskKind } from './masks';

test.each<[string, MaskKind, string]>([
  ['3035550142', 'cel-phone', '(303) 555-0142'],
  ['1-303-555-0142 ext. 12', 'cel-phone', '(303) 555-0142'],
  ['+44 20 7946 0958', 'cel-phone', '+44 20 7946 0958'],
  ['(303) 555-01429', 'cel-phone', '(303) 555-01429'],
  ['(303) ', 'cel-phone', '(303'],
  ['(', 'cel-phone', ''],
  ['60061234-5678x9012', 'credit-card', '6006 1234 5678 9012'],
  ['60061', 'credit-card', '6006 1'],
  ['1226', 'custom', '12/26'],
])('"%s" under the mask %s reads "%s"', (typed, kind, expected) => {
  expect(applyMask(typed, kind, { mask: '99/99' })).toBe(expected);
});
