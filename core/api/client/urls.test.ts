import { isBackEndUrl } from './urls';

test.each([
  ['/stores', '', true],
  ['https://api.example.com/v2/stores?page=1', '', true],
  ['https://v3.example.com/stores', 'https://v3.example.com/', true],
  ['https://maps.example.net/geocode', '', false],
  ['https://api.example.com/v2.evil.net/stores', '', false],
  ['https://v3.example.com.evil.net/stores', 'https://v3.example.com', false],
])('%s belongs to the back end if `baseUrl_V3` is "%s": %s', (url, baseUrl_V3, expected) => {
  expect(isBackEndUrl(url, { baseUrl: 'https://api.example.com/v2', baseUrl_V3 })).toBe(expected);
});
