import { screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { createRandom } from '../../../../../../testing/random';
import { openCheckout, textOf } from '../../../../../testing/openCheckout';
import { eventually } from '../../../../../testing/showApp';
import { aStoreOpen, fromChicagoTime, THU, toChicagoTime, WED } from '../../../../../testing/storeHours';

const random = createRandom(160);
const opening = DateTime.fromISO(`${WED}T10:00`);
const QUARTERS = Array.from({ length: 48 }, (_, index) => opening.plus({ minutes: 15 * index }));

const rowOf = (start: DateTime) =>
  [start, start.plus({ minutes: 15 })].map((time) => time.toFormat('h:mm a')).join(' - ');

test.each([
  { brand: 'Mervos', restaurant: '1001', isDelivery: false },
  { brand: 'ZAQ', restaurant: '2001', isDelivery: false },
  { brand: 'Nobix', restaurant: '3001', isDelivery: true },
] as const)(
  'while half of the slots are booked, $brand offers all others',
  async ({ brand, restaurant, isDelivery }) => {
    const { locationHours, services } = aStoreOpen('10:00-22:00');
    const free = QUARTERS.filter(() => random.happens(0.5));
    const app = await openCheckout({
      brand,
      isDelivery,
      before({ catalog, timeSlots }) {
        catalog.changeStore(restaurant, { locationHours, services });
        for (const time of QUARTERS.filter((quarter) => !free.includes(quarter))) {
          for (const day of [WED, THU]) timeSlots.fill(fromChicagoTime(`${day} ${time.toFormat('HH:mm')}`));
        }
      },
    });
    await app.press('Schedule for later');
    const offered = () => screen.getAllByRole('radio', { name: / - / }).map(textOf);

    // The first free time of today is offered as "ASAP". Some brands don't list it again.
    const asap = toChicagoTime(app.read(app.select.checkout.chosenTime).asapTime).slice(6);
    const later = free.filter((time) => time.toFormat('HH:mm') > asap).map(rowOf);
    await app.press('Today');
    await eventually(() => expect(offered().slice(-later.length)).toEqual(later));
    await app.press('Thursday');
    await eventually(() => expect(offered()).toEqual(free.map(rowOf)));
  },
);
