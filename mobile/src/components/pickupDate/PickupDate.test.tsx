import { fireEvent, screen } from '@testing-library/react-native';
import { renderOnScreen } from '../../../testing/renderOnScreen';
import { type App, startApp } from '../../../testing/startApp';
import type { PickupDateProps } from './PickupDate';

function visitField(app: App, props: Partial<PickupDateProps>) {
  const { PickupDate } = jest.requireActual<typeof import('./PickupDate')>('./PickupDate');
  return renderOnScreen(app, <PickupDate label="Day" placeholder="Choose" dateFormat="MM/DD" {...props} />);
}

const open = () => fireEvent.press(screen.getByTestId('DayField'));

test.each([
  ['2026-06-11T03:00:00Z', 'Today'],
  ['2026-06-12T03:00:00Z', '06/11'],
  ['', 'Choose'],
])('in Chicago, "%s" reads %s', async (value, text) => {
  await visitField(await startApp(), { value, timezone: 'America/Chicago' });
  expect(screen.getByTestId('DayField')).toHaveTextContent(text);
});

test.each([
  ['in the store’s zone', 'America/Chicago', new Date('2026-06-12T03:00:00Z')],
  ['without a zone, as the phone showed it', undefined, new Date(2026, 5, 11, 23, 30)],
])('the picker reaches up to the moment it opens, and the picked day is written %s', async (_, timezone, picked) => {
  const app = await startApp();
  const onChange = jest.fn();
  await visitField(app, { timezone, onChange });
  app.setNow('2026-06-13T12:00:00Z');

  open();
  expect(screen.getByTestId('datePicker').props.maximumDate.toISOString()).toMatch(/^2026-06-13/);
  fireEvent(screen.getByTestId('datePicker'), 'valueChange', {}, picked);
  expect([onChange.mock.calls, screen.queryByTestId('datePicker')]).toEqual([[['06/11']], null]);
});

test.each([
  ['Mervos', { timezone: 'America/Chicago' }, false],
  ['Mervos', {}, true],
  ['ZAQ', { timezone: 'America/Chicago' }, true],
  ['ZAQ', { isDisabled: true }, false],
] as const)('without future orders, the field of %s with %j opens: %s', async (brand, props, opens) => {
  const app = await startApp({ brand, before: ({ flags }) => flags.setRemoteConfig({ showFutureOrder: false }) });
  await visitField(app, props);
  open();
  expect(!!screen.queryByTestId('datePicker')).toBe(opens);
});
