import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { loadAs } from '../../../testing/loadAs';
import { BRANDS, type Brand } from '../../../testing/setBuild';
import { BRAND_IDS } from './brandIds';
import { Flag, FlagsProvider } from './Flag';

const load = (brand: Brand, keys?: Record<string, string>) =>
  loadAs<typeof import('./index')>(brand, () => require('./index'), keys);

test.each(BRANDS)('a build of %s for the sandbox gives every key a value', (brand) => {
  expect(Object.entries(load(brand).BuildConfig).filter(([, value]) => !value)).toEqual([]);
});

test('only "true" turns a switch on, and only "prod" is production', () => {
  const loose = load('ZAQ', { USE_V3: 'TRUE', ENV: 'production' });
  expect([loose.isSwitchOn('USE_V3'), loose.LOG_EVENT_TYPE]).toEqual([false, 'ZAQ_PRODUCTION_APP_INFO']);
  const exact = load('ZAQ', { USE_V3: 'true', ENV: 'prod' });
  expect([exact.isSwitchOn('USE_V3'), exact.LOG_EVENT_TYPE]).toEqual([true, 'ZAQ_APP_INFO']);
});

test('a table returns the brand’s own entry, even if it is false, or else the fallback', () => {
  const table = { [BRAND_IDS.Nobix]: false };
  expect([load('Nobix').byBrand(table, true), load('ZAQ').byBrand(table, true)]).toEqual([false, true]);
});

test("a brand that is modelled on another one has the other one's entries and features, unless it is named itself", () => {
  const { Mervos, Nobix, Vedevoz } = BRAND_IDS;
  const { byBrand, isBrandIn } = load('Nobix', { BRAND_ID: Vedevoz });
  const listed = [isBrandIn([Nobix]), isBrandIn([Vedevoz]), isBrandIn([Nobix, 'not OSV']), isBrandIn([Mervos])];
  expect(listed).toEqual([true, true, false, false]);
  expect([byBrand({ [Nobix]: 'its' }, 'others'), byBrand({ [Nobix]: 'its', [Vedevoz]: 'own' }, 'others')]).toEqual([
    'its',
    'own',
  ]);
});

test.each([
  ['ZAQ', 'color: #372E2C;', 'background-color: #ffc600;'],
  ['Mervos', 'color: #FFFFFF;', 'background-color: #DC0032;'],
] as const)("the add-card form's button has the colours of %s", (brand, ...declarations) => {
  const [button = ''] = load(brand).brandedDefaultAddCardPayload.styles.split('}');
  for (const declaration of declarations) expect(button).toContain(` ${declaration}\n`);
});

test("a Flag renders its children for the provider's brand, unless its condition is false", async () => {
  const { Mervos, Nobix, ZAQ } = BRAND_IDS;
  await render(
    <FlagsProvider brandFlag={Nobix}>
      <Flag brands={[ZAQ, Nobix]}>
        <Text>listed</Text>
      </Flag>
      <Flag brands={Nobix}>
        <Text>named</Text>
      </Flag>
      <Flag brands={Mervos}>
        <Text>another brand</Text>
      </Flag>
      <Flag brands={Nobix} condition={false}>
        <Text>switched off</Text>
      </Flag>
    </FlagsProvider>,
  );
  expect(screen.getAllByText(/./).map(({ children }) => children[0])).toEqual(['listed', 'named']);
});
