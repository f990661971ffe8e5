type Place = { scheme: string; host: string; path?: string; pathPrefix?: string };

const { buildKeys } = require('./buildKeys');
const { linkFilters }: { linkFilters: (keys: object) => { data: Place[] }[] } = require('./linkFilters');

const KEYS = buildKeys({ SANDBOX_URL: 'https://brand.example' });

/** True if Android opens the app for this URL. */
const isClaimed = (address: string) =>
  linkFilters({ ...KEYS, LINK_HOSTS: 'brand.example, links.example' }).some(({ data }) =>
    data.some(({ scheme, host, path, pathPrefix = '' }) => {
      const url = new URL(address);
      const isAtPlace = path ? url.pathname === path : url.pathname.startsWith(pathPrefix);
      return url.protocol === `${scheme}:` && url.host === host && isAtPlace;
    }),
  );

test.each([
  ['https://brand.example/menu/burgers', true],
  ['https://brand.example/products?item_id=42', true],
  ['https://brand.example/?$locationId=1001', true],
  ['https://links.example/x7', true],
  [KEYS.TERMS_OF_USE, false],
  ['https://brand.example/menu.pdf', false],
  ['https://brand.example/gift-cards', false],
  ['https://other.example/menu', false],
])('whether %s opens the app: %p', (address, opensApp) => {
  expect(isClaimed(address)).toBe(opensApp);
});
