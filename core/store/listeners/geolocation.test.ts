import type { ConfirmedAddress } from '../../domain/records/places';
import { aStore } from '../../testing/builders';
import { createTestStore, type TestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { pickStoreAction } from '../actions/userData';
import { changeOrderPlace } from '../changeOrderPlace';

const server = sandboxPerTest();

function confirmAddress({ dispatch, endpoints }: TestStore, typed: Partial<ConfirmedAddress>, isInDeliveryZone = true) {
  const part = (name: string, ...types: string[]) => ({ long_name: name, short_name: name, types });
  const parts = [
    part('5', 'street_number'),
    part('Elm St', 'route'),
    part('Ohio', 'administrative_area_level_1', 'political'),
  ];
  server.answer('GET /maps/api/place/details', { result: { address_components: parts } });
  server.answer('GET /delivery-location', { isInDeliveryZone, storePickUpLocation: { id: 'delivering' } });
  server.answer('GET /stores/delivering/details', aStore({ storeId: 'delivering' }));

  const address = { addressLine1: '5 Elm St', city: 'Akron', state: 'Ohio', zipCode: '44301', ...typed };
  const check = endpoints.validateDeliveryLocationDetails.initiate({ placeId: 'elm', address }, { forceRefetch: true });
  return dispatch(check).unwrap();
}

test.each([
  ['in a delivery zone is kept, and its store picked', '5 Elm St', true, 'delivering', '5 Elm St'],
  ['outside every zone changes nothing', '5 Elm St', false, 'chosen', undefined],
  ['that is not the place changes nothing', '9 Oak St', true, 'chosen', undefined],
])('an address %s', async (_title, addressLine1, isInDeliveryZone, storeId, keptLine) => {
  const app = createTestStore();
  app.dispatch(pickStoreAction(aStore({ storeId: 'chosen' })));

  await confirmAddress(app, { addressLine1 }, isInDeliveryZone);

  const { store, deliveryAddress } = app.getState().userData;
  expect([store?.storeId, deliveryAddress.addressLine1]).toEqual([storeId, keptLine]);
});

test('another apartment and a pickup in between keep the note for the driver, and another address clears it', async () => {
  const app = createTestStore();
  function kept() {
    const { bag, checkout, userData } = app.getState();
    return [userData.deliveryAddress.addressLine2, bag.checkout.instructions, checkout.selectedOptionForDelivery];
  }
  await confirmAddress(app, { addressLine2: 'Apt 4' });
  app.dispatch(app.slices.bag.actions.updateCustomerInfo({ instructions: 'Ring twice' }));
  app.dispatch(app.slices.checkout.actions.setSelectedOptionForDelivery('Hand it to Me'));

  await confirmAddress(app, {});
  expect(kept()).toEqual([undefined, 'Ring twice', 'Hand it to Me']);

  for (let count = 0; count < 2; count += 1) app.dispatch(changeOrderPlace({}));
  await confirmAddress(app, {});
  expect(kept()).toEqual([undefined, 'Ring twice', 'Hand it to Me']);

  await confirmAddress(app, { city: 'Kent' });
  expect(kept()).toEqual([undefined, '', '']);
});
