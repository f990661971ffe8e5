import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { openScreen } from '../../../testing/openScreen';

type App = Awaited<ReturnType<typeof openScreen>>;

const row = (name: string) => `${name}-modifierProductContainer`;

/** Presses the phone's Back button twice, on a page above the one with the choices. Only the upper page may close. */
async function expectChoicesToStay(app: App, pageWithChoices?: string) {
  expect(app.currentRoute()?.name).not.toBe(pageWithChoices);
  for (let press = 0; press < 2; press++) await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(app.currentRoute()?.name).toBe(pageWithChoices);
}

test('pressing Back twice on the options of a sauce keeps the chosen size of a ZAQ extra', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'riblets-regular' });
  await app.press(/Backyard BBQ/);
  await app.press('Add Seconds');
  await app.press(row('Riblets'));
  const page = app.currentRoute()?.name;
  await app.press('Large');
  await app.press(row('Coach’s Blend'));
  await expectChoicesToStay(app, page);
});

test('pressing Back twice on the amount of cheese keeps the toppings of a burger in a Nobix combo', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'Nobix', restaurant: true });
  await app.open('PRODUCT_CUSTOMIZE', {
    selectedProductId: 'cruiser-burger',
    preselectedModifiers: [],
    onApply: () => undefined,
  });
  await app.press('container - Bacon');
  await app.press('Cheese, Regular');
  await expectChoicesToStay(app, 'PRODUCT_CUSTOMIZE');
});

test('pressing Back twice on the options of a drink keeps the new drink of a Mervos meal', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: true });
  await app.open('COMBO_PRODUCT_DETAILS', { id: 'hearth-classic-meal-medium' });
  await app.press('replace - Drink');
  const page = app.currentRoute()?.name;
  await app.press(row('Zero Cola'));
  await app.press('Zero Cola - modifyButton');
  await expectChoicesToStay(app, page);
});
