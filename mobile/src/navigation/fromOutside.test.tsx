import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import type { Brand } from '../../../testing/setBuild';
import { openScreen } from '../../testing/openScreen';
import { eventually } from '../../testing/showApp';

type App = Awaited<ReturnType<typeof openApp>>;

const DISHES = { Mervos: 'cheddar-hearth', ZAQ: 'rookie-burger', Nobix: 'cruiser-burger' };
const OTHER = { Mervos: 'hearth-classic', ZAQ: 'kickoff-bundle', Nobix: 'garage-burger' };

async function openApp(brand: Brand) {
  const app = await openScreen('HOME', undefined, {
    brand,
    signedIn: true,
    restaurant: true,
    before: ({ flags }) =>
      flags.setExperiments({ moengage_flag: { enabled: true, variables: { moengage_enabled: true } } }),
  });
  const { campaignPresses } = jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform');
  await eventually(() => expect(globalThis.serviceCalls?.some(({ operation }) => operation === 'start')).toBe(true));
  await app.idle();
  return {
    ...app,
    campaign: async (pairs: Record<string, string>) => {
      await act(async () => campaignPresses.customAction.emit(pairs));
      await app.idle();
    },
    link: async (path: string) => {
      await act(async () => phone.openLink(`app://open/${path}`));
      await app.idle();
    },
  };
}

const targets: [string, (app: App, id: string) => Promise<void>, (id: string) => string[]][] = [
  [
    'campaign product',
    (app, product_id) => app.campaign({ product_category: 'single_product_details', product_id }),
    () => ['P', 'MENU'],
  ],
  ['link product', (app, id) => app.link(`products?item_id=${id}`), () => ['P', 'MENU']],
  ['link orders', (app) => app.link('orders'), () => ['ORDERS_SUMMARY']],
];

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s', async (brand) => {
  const app = await openApp(brand);
  const seen: unknown[] = [];
  for (const [name, open] of targets) {
    for (const place of ['dish', 'edit']) {
      if (place === 'dish') {
        await app.open('MENU', undefined);
        await app.open('SINGLE_PRODUCT_DETAILS', { id: DISHES[brand], quantity: 3 });
      } else {
        await app.open('BAG_SCREEN', undefined);
        await app.open('PRODUCT_SINGLE_MODIFY', { id: DISHES[brand], lineItemId: 101, quantity: 3 });
      }
      await open(app, OTHER[brand]);
      const here = app.currentRoute();
      const amount = screen.queryAllByTestId(/^PDP .+ - \$/).at(-1)?.props.testID;
      const root = app.rootRoutes();
      await app.goBack();
      seen.push(
        [name, place, here?.name, JSON.stringify(here?.params), amount, root?.join(' '), app.currentRoute()?.name].join(
          ' | ',
        ),
      );
    }
  }
  console.log(brand, seen.join('\n'));
});
