import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { confirmAddress, sellOut } from '../../../testing/checkout';
import { mountHeader } from '../../../testing/mountHeader';
import { renderOnScreen } from '../../../testing/renderOnScreen';
import { type App, startApp } from '../../../testing/startApp';
import type { PickupTimeProps } from './PickupTime';

type Visit = NonNullable<Parameters<typeof startApp>[0]>;

const IPHONE = { PLATFORM_OS: 'ios' };
const chicago = (time: string, day = 10) => new Date(`2026-06-${day}T${time}:00-05:00`).toISOString();
const chosenTime = ({ read, select }: App) => read(select.checkout.fulfillmentTime);

const field = () => screen.getByRole('combobox', { name: /Time$/ });
const press = (element: Parameters<typeof fireEvent.press>[0]) => act(async () => fireEvent.press(element));
const entries = (): string[] =>
  screen.getAllByRole('radio').map((row) => row.findByProps({ numberOfLines: 1 }).props.children);

/** By default, the props are the same as in checkout. */
async function visitField(visit: Visit, props: Partial<PickupTimeProps> = {}) {
  const app = await startApp({ restaurant: true, ...visit });
  const { PickupTime } = jest.requireActual<typeof import('./PickupTime')>('./PickupTime');
  const { useTimeslots } = jest.requireActual<typeof import('../../hooks/time/useTimeslots')>(
    '../../hooks/time/useTimeslots',
  );
  const { useCoreSelector } = app.core;
  const onSelectTime = jest.fn();

  function Field() {
    const time = useCoreSelector(app.select.checkout.fulfillmentTime);
    const fixed = { timeFormat: 'h:mm a', pickupTimeText: 'Pickup Time', preparationTime: 10 };
    return <PickupTime {...useTimeslots()} {...fixed} time={time} onSelectTime={onSelectTime} {...props} />;
  }
  await renderOnScreen(app, <Field />);
  return { app, onSelectTime };
}

const CLOSED = { now: chicago('04:00') };
const READY = 'ASAP Ready in 10 minutes';

it.each<[Visit, boolean, string, string[]]>([
  [{ brand: 'Mervos' }, false, 'ASAP', [READY, '12:30 PM']],
  [{ brand: 'Mervos', keys: IPHONE }, false, 'ASAP', [READY, '12:30 PM']],
  [{ brand: 'Mervos', restaurant: '1003', ...CLOSED }, false, '6:45 AM', ['6:45 AM', '7:00 AM']],
  [{ brand: 'ZAQ' }, false, 'ASAP', ['ASAP', '12:30 PM']],
  [{ brand: 'ZAQ' }, true, 'ASAP 12:15 PM', ['ASAP 12:15 PM', '12:30 PM']],
  [{ brand: 'ZAQ', keys: IPHONE }, true, 'ASAP 12:15 PM', ['ASAP 12:15 PM', '12:30 PM']],
  [{ brand: 'ZAQ', restaurant: '2003', ...CLOSED }, true, '11:00 AM', ['11:00 AM', '11:15 AM']],
  [
    { brand: 'Nobix', before: ({ flags }) => flags.setRemoteConfig({ showFutureOrder: true }) },
    false,
    'ASAP',
    [READY, '12:15 PM'],
  ],
  [{ brand: 'Nobix', keys: IPHONE }, false, 'ASAP', ['ASAP', '12:15 PM']],
])('%j, time behind ASAP: %s: the field reads "%s" and offers %j', async (visit, showAsapTime, value, first) => {
  await visitField(visit, { showAsapTime });
  expect(field()).toHaveTextContent(value);
  await press(field());
  expect(entries().slice(0, 2)).toEqual(first);
});

it('the list chooses at one touch, and a touch beside it chooses nothing', async () => {
  const { onSelectTime } = await visitField({});
  await press(field());
  await press(screen.getByTestId('pickerBackdrop'));
  expect(screen.queryByRole('radio')).toBeNull();
  expect(onSelectTime).not.toHaveBeenCalled();

  await press(field());
  await press(screen.getByRole('radio', { name: '1:00 PM' }));
  expect(onSelectTime.mock.calls).toEqual([[chicago('13:00')]]);
  expect(screen.queryByRole('radio')).toBeNull();
});

it('a disabled field stays shut', async () => {
  await visitField({}, { disabled: true });
  await press(field());
  expect(screen.queryByRole('radio')).toBeNull();
});

describe("the line in ZAQ's header", () => {
  const status = ({ read, select }: App) => read(select.checkout.orderTime).status;

  it.each([
    ['a pickup', false],
    ['a delivery', true],
  ])('takes a time for %s, and "ASAP" again', async (_, isDelivery) => {
    const app = await startApp({ brand: 'ZAQ', restaurant: true });
    if (isDelivery) await confirmAddress(app);
    const { perform } = await mountHeader(app);

    await press(field());
    await perform(() => fireEvent.press(screen.getByRole('radio', { name: '1:30 PM' })));
    expect([chosenTime(app), status(app)]).toEqual([chicago('13:30'), 'scheduled']);
    expect(field()).toHaveTextContent('1:30 PM');

    await press(field());
    await perform(() => fireEvent.press(screen.getByRole('radio', { name: 'ASAP' })));
    expect(status(app)).toBe('asap');
  });

  it('says that a closed day has no times, and keeps the time', async () => {
    const exceptions = [{ temporaryCloseDate: chicago('00:00', 11), reOpenDate: chicago('00:00', 12) }];
    const app = await startApp({
      brand: 'ZAQ',
      restaurant: true,
      before: ({ catalog }) => catalog.changeStore('2001', { exceptions }),
    });
    const { perform } = await mountHeader(app);
    await press(screen.getByText('Today'));
    await perform(() => fireEvent(screen.getByTestId('datePicker'), 'valueChange', {}, new Date(chicago('12:30', 11))));
    expect(phone.toasts.at(-1)?.text1).toMatch(/^No more times are left on this day/);
    expect(status(app)).toBe('asap');
  });

  it("takes another day, which brings that day's two-for-one dishes unless they have sold out", async () => {
    const app = await startApp({ brand: 'ZAQ', restaurant: true, now: chicago('12:00', 15) });
    const { perform } = await mountHeader(app);
    const isOnSale = () => app.read(app.select.menu.products)['doubleheader-wings-6']?.isAvailable;
    const products = app.read(app.select.menu.products);
    const wings = products['doubleheader-wings-6'];
    if (!wings) throw new Error('The menu has no such dish');
    await perform(() =>
      app.dispatch(app.slices.menu.actions.setProducts({ ...products, [wings.id]: { ...wings, isAvailable: false } })),
    );

    async function pickDay(shown: string, day: number) {
      await press(screen.getByText(shown));
      await perform(() =>
        fireEvent(screen.getByTestId('datePicker'), 'valueChange', {}, new Date(chicago('12:30', day))),
      );
    }

    await pickDay('Today', 17);
    expect([chosenTime(app), isOnSale()]).toEqual([chicago('12:15', 17), false]);
    await pickDay('Wednesday 6/17', 16);
    expect([chosenTime(app), isOnSale()]).toEqual([chicago('12:15', 16), true]);

    await perform(() => sellOut(app, wings.id));
    await pickDay('Tuesday 6/16', 17);
    await pickDay('Wednesday 6/17', 16);
    expect([chosenTime(app), isOnSale()]).toEqual([chicago('12:15', 16), false]);
  });
});
