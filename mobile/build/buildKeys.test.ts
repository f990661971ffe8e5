import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { ENV_IDS } from '../src/config/envIds';

const { buildKeys }: { buildKeys: (env?: object) => Record<string, string> } = require('./buildKeys');
const brands: Record<string, object> = require('./brands');
const { '//': comment, ...sampleKeys }: Record<string, string> = require('./sampleKeys.json');

const REAL_KEYS = { ...buildKeys({ SANDBOX_URL: 'https://api.example' }), ENV: undefined };

function fileWith(keys: object) {
  const file = path.join(mkdtempSync(path.join(tmpdir(), 'keys-')), 'keys.json');
  writeFileSync(file, JSON.stringify(keys));
  return file;
}

const productionWith = (keys: object) => buildKeys({ APP_ENV: 'prod', BUILD_KEYS_FILE: fileWith(keys) });

test('every environment that the app knows can be built, and no other', () => {
  for (const APP_ENV of Object.values(ENV_IDS).filter((id) => id !== 'prod')) {
    expect(buildKeys({ APP_ENV }).ENV).toBe(APP_ENV);
  }
  expect(() => buildKeys({ APP_ENV: 'production' })).toThrow('Unknown environment "production"');
});

test('a new brand is built like the brand that it names in `like`, which must exist', () => {
  const tasty = { id: 'TASTY', name: 'Tasty', slug: 'tasty', colour: '#0A6E4F', like: 'NOBIX' };
  brands.Tasty = tasty;
  expect(buildKeys({ BRAND: 'Tasty' })).toMatchObject({ BRAND: 'NOBIX', BRAND_ID: 'TASTY' });
  tasty.like = 'Nobics';
  expect(() => buildKeys({ BRAND: 'Tasty' })).toThrow('Unknown brand "Nobics"');
});

test('a keys file cannot change the environment', () => {
  expect(productionWith({ ...REAL_KEYS, ENV: 'dev' }).ENV).toBe('prod');
});

test('a production build accepts a host name, the name of a claim, and empty optional values', () => {
  const given = { AUTH0_DOMAIN: 'id.example', AUTH0_ANALYTICS: 'app.analytics', RADAR_PUBLISHABLE_KEY: '' };
  expect(productionWith({ ...REAL_KEYS, ...given })).toMatchObject(given);
});

test('entries that the app does not use are left out, with a warning unless they are comments', () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const usual = productionWith(REAL_KEYS);
  expect(productionWith({ ...REAL_KEYS, '//': comment })).toEqual(usual);
  expect(warn).not.toHaveBeenCalled();
  expect(productionWith({ ...REAL_KEYS, SIGNING_PASSWORD: 'secret' })).toEqual(usual);
  expect(warn.mock.calls).toEqual([[expect.stringMatching(/leaves them out: SIGNING_PASSWORD\.$/)]]);
});

test("the file's id for the brand is used only for the back end", () => {
  const { BRAND_ID, BACK_END_BRAND_ID } = productionWith({ ...REAL_KEYS, BRAND_ID: '17' });
  expect([BRAND_ID, BACK_END_BRAND_ID]).toEqual(['MERVOS', '17']);
});

test.each([
  { keys: {}, complaint: /lacks .*BASE_API_URL/ },
  { keys: { ...REAL_KEYS, CRYPTO_KEY: '' }, complaint: /lacks CRYPTO_KEY\./ },
  {
    keys: { ...REAL_KEYS, BRAND_ID: undefined, SELLING_CHANNEL: undefined, RADAR_PUBLISHABLE_KEY: undefined },
    complaint: /lacks RADAR_PUBLISHABLE_KEY, BRAND_ID, SELLING_CHANNEL\./,
  },
  { keys: { ...REAL_KEYS, BASE_API_URL: 'http://api.example' }, complaint: /BASE_API_URL must .* https/ },
  { keys: { ...REAL_KEYS, AUTH0_DOMAIN: 'http://id.example' }, complaint: /AUTH0_DOMAIN must .* https/ },
  {
    keys: { ...REAL_KEYS, PAYMENT_FRAME_ORIGINS: 'https://pay.example http://cards.example' },
    complaint: /PAYMENT_FRAME_ORIGINS must .* https/,
  },
  { keys: { ...REAL_KEYS, PLAY_FAN_HUB_URL: 'http://play.example' }, complaint: /PLAY_FAN_HUB_URL must .* https/ },
])('a production build fails: $complaint', ({ keys, complaint }) => {
  expect(() => productionWith(keys)).toThrow(complaint);
});

test('the error lists all keys that the file lacks, and the sample file has them', () => {
  const message = `lacks ${Object.keys(sampleKeys).join(', ')}.`;
  expect(() => buildKeys({ BUILD_KEYS_FILE: fileWith({}) })).toThrow(message);
});

test('a relative path starts from the folder where the npm command was typed', () => {
  const { dir, base } = path.parse(fileWith(REAL_KEYS));
  jest.replaceProperty(process, 'env', { ...process.env, INIT_CWD: dir, BUILD_KEYS_FILE: base });
  expect(buildKeys()).toMatchObject({ BASE_API_URL: 'https://api.example/api' });
});
