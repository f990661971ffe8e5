/*
 * Books about half of the quarter hours from 10:00 to 22:00 and checks that the sheet offers
 * exactly the others. The `free` list decides both what is booked and what is expected. Today's
 * list starts only after the time until which an ASAP order can be ready, while Thursday's has
 * every free slot.
 */
import { screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { createRandom } from '../../../../../../testing/random';
import { openCheckout, textOf } from '../../../../../testing/openCheckout';
import { eventually } from '../../../../../testing/showApp';
import { aStoreOpen, fromChicagoTime, THU, WED } from '../../../../../testing/storeHours';

/**
 * The fixed seed repeats the same draws in each run. The rows share the generator, so a row that
 * runs alone can get other slots.
 */
const random = createRandom(160);
const opening = DateTime.fromISO(`${WED}T10:00`);
/**
 * 48 quarters from 10:00 on: the last one starts at 21:45 and ends at closing time.
 */
const QUARTERS = Array.from({ length: 48 }, (_, index) => opening.plus({ minutes: 15 * index }));

const rowOf = (start: DateTime) =>
  [start, start.plus({ minutes: 15 })].map((time) => time.toFormat('h:mm a')).join(' - ');

// An ASAP order can be ready until `asapUntil`. At ZAQ, it takes the first free slot.
test.each([
  { brand: 'Mervos', restaurant: '1001', isDelivery: false, asapUntil: '12:15' },
  { brand: 'ZAQ', restaurant: '2001', isDelivery: false, asapUntil: '12:45' },
  { brand: 'Nobix', restaurant: '3001', isDelivery: true, asapUntil: '12:30' },
] as const)(
  'while half of the slots are booked, $brand offers all others',
  async ({ brand, restaurant, isDelivery, asapUntil }) => {
    const { locationHours, services } = aStoreOpen('10:00-22:00');
    const free = QUARTERS.filter(() => random.happens(0.5));
    const app = await openCheckout({
      brand,
      isDelivery,
      // Both days get the same bookings, so one `free` list serves for today and Thursday.
      before({ catalog, timeSlots }) {
        catalog.changeStore(restaurant, { locationHours, services });
        for (const time of QUARTERS.filter((quarter) => !free.includes(quarter))) {
          for (const day of [WED, THU]) timeSlots.fill(fromChicagoTime(`${day} ${time.toFormat('HH:mm')}`));
        }
      },
    });
    await app.press('Schedule for later');
    const offered = () => screen.getAllByRole('radio', { name: / - / }).map(textOf);

    // Comparing text works because `HH:mm` has leading zeros. The limit itself is left out: with
    // 12:15, the first possible start is 12:30.
    const later = free.filter((time) => time.toFormat('HH:mm') > asapUntil).map(rowOf);
    await app.press('Today');
    await eventually(() => expect(offered()).toEqual(later));
    await app.press('Thursday');
    await eventually(() => expect(offered()).toEqual(free.map(rowOf)));
  },
);
