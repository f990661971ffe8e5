import { fireEvent, screen } from '@testing-library/react-native';
import { Settings } from 'luxon';
import { renderThemed } from '../testing/renderThemed';
import { PickupDate, type PickupDateProps, type PickupWrapperProps } from './PickupDate';

// Android's dialog is a native module.
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));

const timezone = 'America/Chicago';
const EVENING = new Date('2026-05-17T21:00:00-05:00');

beforeEach(() => {
  jest.useFakeTimers({ now: EVENING });
  Settings.defaultZone = timezone;
});

afterEach(() => {
  jest.useRealTimers();
  Settings.defaultZone = 'system';
});

const draw = (props: PickupDateProps) =>
  renderThemed(<PickupDate label="Day" todayLabel="Today" placeholder="Pick a day" {...props} />);
const box = () => screen.getByTestId('DayField');
const picker = () => screen.getByTestId('datePicker');

test.each<[PickupDateProps, string]>([
  [{ timezone, value: '2026-05-17T12:00:00Z' }, 'Today'],
  [{ timezone }, 'Today'],
  [{ timezone, value: '2026-05-19T02:00:00Z', dateFormat: 'dddd M/DD' }, 'Monday 5/18'],
  [{ value: '05-17' }, '05-17'],
  [{ value: '', defaultValue: '01/02/1990' }, '01/02/1990'],
  [{ value: '' }, 'Pick a day'],
])('%j shows "%s"', (props, shown) => {
  draw(props);
  expect(box()).toHaveTextContent(shown);
});

test('a day picked in the evening is written as the customer saw it; cancelling reports nothing', () => {
  const reports: unknown[] = [];
  const report = (name: string) => (value: unknown) => reports.push([name, value]);
  draw({
    value: '',
    dateFormat: 'MM/DD/YYYY',
    onChange: report('change'),
    saveValue: report('save'),
    onDateSelect: report('date'),
  });

  fireEvent.press(box());
  fireEvent(picker(), 'dismiss');
  expect(screen.queryByTestId('datePicker')).toBeNull();

  fireEvent.press(box());
  fireEvent(picker(), 'valueChange', {}, EVENING);
  expect(reports).toEqual([
    ['change', '05/17/2026'],
    ['save', '05/17/2026'],
    ['date', EVENING],
  ]);
  expect(screen.queryByTestId('datePicker')).toBeNull();
});

test.each([
  ['03-09', '2026-03-09T00:00:00-05:00'],
  ['3/9/1990', '1990-03-09T00:00:00-06:00'],
  ['02-29', '2024-02-29T00:00:00-06:00'],
  ['12-31', '2026-05-19T09:00:00-05:00'],
  ['soon', '2026-05-19T09:00:00-05:00'],
])('two days later the picker reaches up to the present, and starts from "%s" at %s', (value, start) => {
  draw({ value });
  jest.setSystemTime(new Date('2026-05-19T09:00:00-05:00'));
  fireEvent.press(box());

  expect(picker()).toHaveProp('maximumDate', new Date());
  expect(picker()).toHaveProp('value', new Date(start));
});

test.each<[string, PickupDateProps, boolean]>([
  ['a disabled field', { isDisabled: true }, false],
  ['the pickup day', { timezone }, true],
  ['the pickup day, for a brand that blocks it', { timezone, shouldDisableIfNotShowFutureOrder: true }, false],
  ['a birth date, for that brand', { shouldDisableIfNotShowFutureOrder: true }, true],
])('while later orders are not offered, %s', (_, props, opens) => {
  draw({ ...props, pickupWrapper: ({ children }: PickupWrapperProps) => children({ showFutureOrder: false }) });
  fireEvent.press(box());
  expect(screen.queryByTestId('datePicker') !== null).toBe(opens);
});
