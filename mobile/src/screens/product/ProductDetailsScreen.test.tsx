import { act } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';
import { modifiersOf } from '../../../testing/productPage';
import { BRAND_IDS } from '../../config/brandIds';

test.each([
  ['Mervos', '1003', 'hearth-classic', ['PDP Modify Button', 'Bacon-modifierProductContainer', 'Save'], 'with-bacon'],
  ['ZAQ', '2002', 'rookie-burger', ['modifierProductContainer - Bacon'], 'with-bacon'],
  ['Nobix', '3002', 'garage-burger', ['container - Bacon'], 'add-bacon'],
] as const)(
  '%s: a half-built dish keeps its choices at another restaurant',
  async (brand, storeId, id, presses, bacon) => {
    const app = await openScreen('MENU', undefined, { brand, restaurant: true });
    await app.open('SINGLE_PRODUCT_DETAILS', { id });
    for (const control of presses) await app.press(control);

    const store = app.sandbox.catalog.storeOf(BRAND_IDS[brand], storeId);
    await act(async () => void app.dispatch(app.core.startOrderAt({ store })));
    await app.idle();
    await app.press(/^PDP .+ - \$/);

    expect(modifiersOf(app.read(app.select.bag.items)[0])).toContain(bacon);
  },
);
