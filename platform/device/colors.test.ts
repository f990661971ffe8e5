import { isNearWhite, toColor } from './colors';

test.each([
  ['#1C1C1C', '#1C1C1C', false],
  ['1C1C1C', '#1C1C1C', false],
  ['fff', '#fff', true],
  ['White ', 'white', true],
  ['#FFFFFF80', '#FFFFFF80', true],
  ['rgba(228, 0, 70, 0.5)', 'rgba(228, 0, 70, 0.5)', false],
  ['transparent', 'transparent', true],
])('%j is the colour %s, near white: %s', (written, color, isLight) => {
  expect(toColor(written)).toBe(color);
  expect(isNearWhite(color)).toBe(isLight);
});

test.each(['', 'dark red', '#12', 'primary.main'])('%j is no colour', (written) => {
  expect(toColor(written)).toBeUndefined();
});
