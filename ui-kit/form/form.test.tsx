import { fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { createRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Keyboard, Text, TextInput, View } from 'react-native';
import { PrimaryButton } from '../buttons/namedButtons';
import type { FormInputDescriptor } from '../fields/FormInputDescriptor';
import { EInputTypes } from '../fields/inputEnums';
import type { WrapperRendererArgs } from '../fields/wrapperRenderer';
import { palette, renderThemed } from '../testing/renderThemed';
import { FormBase, type IFormWithContextProps } from './FormBase';
import { FormWithContext } from './FormWithContext';

// Android's dialog is a native module.
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));

function Form({ onSubmit = () => {}, ...props }: IFormWithContextProps & { onSubmit?: (values: object) => void }) {
  const form = useForm();
  return (
    <FormProvider {...form}>
      <FormWithContext {...props} />
      <PrimaryButton text="Save" onPress={() => form.handleSubmit((values) => onSubmit(values))()} />
    </FormProvider>
  );
}

const field = (name: string, more?: Partial<FormInputDescriptor>): FormInputDescriptor => ({
  name,
  label: name,
  ...more,
});
const box = (name: string) => screen.getByLabelText(name);
const save = () => userEvent.press(screen.getByText('Save'));

test('a customer fills in every kind of field, and the form holds and reports what they saw', async () => {
  const [onSubmit, onBlur] = [jest.fn(), jest.fn()];
  const inputs = [
    field('phone', { maskInputType: 'cel-phone' }),
    field('pin', { maskInputType: 'credit-card', maxLength: 4 }),
    field('code', { shouldUpdateValue: (text) => (text.includes(' ') ? false : undefined) }),
    field('email', { defaultValue: 'a@b.test', isDisabled: true }),
    field('birthday', { type: EInputTypes.DATEPICKER }),
    field('points', { keyboardType: 'numeric' }),
    [field('state', { type: EInputTypes.DROPDOWN, dataset: ['Iowa'] }), field('zip')],
  ];
  renderThemed(<Form inputs={inputs} onSubmit={onSubmit} onBlur={onBlur} />);

  await userEvent.type(box('phone'), '٣٠٣٥٥٥٠١٤٢');
  await userEvent.type(box('pin'), '１２３４５６');
  await userEvent.type(box('points'), '۱۰');
  await userEvent.type(box('code'), 'A B');
  await userEvent.type(box('email'), 'x');
  await userEvent.press(box('birthday'));
  fireEvent(screen.getByTestId('datePicker'), 'valueChange', {}, new Date(1990, 4, 17, 23));
  await userEvent.press(box('state'));
  await userEvent.press(screen.getByText('Iowa'));
  await save();

  expect(box('phone')).toHaveDisplayValue('(303) 555-0142');
  expect(onSubmit).toHaveBeenCalledWith({
    phone: '(303) 555-0142',
    pin: '1234',
    points: '10',
    code: 'AB',
    email: 'a@b.test',
    birthday: '05-17',
    state: 'Iowa',
    zip: '',
  });
  expect(onBlur.mock.calls).toEqual([
    ['phone', '(303) 555-0142'],
    ['pin', '1234'],
    ['points', '10'],
    ['code', 'AB'],
    ['birthday', '05-17'],
  ]);
});

test('a tap on a complete number selects it, so that another one can be typed over it, unless it was just typed', () => {
  const select = jest.mocked(TextInput.prototype.setSelection);
  const inputs = [
    field('phone', { maskInputType: 'cel-phone', defaultValue: '3035550142' }),
    field('half', { maskInputType: 'cel-phone', defaultValue: '303555' }),
    field('pin', { maskInputType: 'credit-card', maxLength: 4, defaultValue: '1234', secureTextEntry: true }),
    field('name', { defaultValue: 'Alex' }),
    field('mobile', { maskInputType: 'cel-phone' }),
  ];
  renderThemed(<Form inputs={inputs} />);
  for (const { name } of inputs) fireEvent(box(name), 'focus');
  expect(select.mock.calls).toEqual([
    [0, '(303) 555-0142'.length],
    [0, '1234'.length],
  ]);

  const isSelectedAfter = (name: string, text: string) => {
    select.mockClear();
    fireEvent.changeText(box(name), text);
    fireEvent(box(name), 'blur');
    fireEvent(box(name), 'focus');
    return select.mock.calls.length > 0;
  };
  expect(isSelectedAfter('phone', '3035550143')).toBe(false);
  // A tap selects what customers can't see or haven't typed: a PIN, and a number that the phone has filled in.
  expect(isSelectedAfter('pin', '1243')).toBe(true);
  expect(isSelectedAfter('mobile', '3035550142')).toBe(true);
});

const CARD = { maskInputType: 'credit-card', maxLength: 19 } as const;
const CODE = { maskInputType: 'custom', maskOptions: { mask: '999999' }, maxLength: 6 } as const;
const PHONE = { maskInputType: 'cel-phone' } as const;

test.each<[string, Partial<FormInputDescriptor>, string, string, string]>([
  ['a further digit of a card', CARD, '6006490000000005', '6006 49070 0000 0005', '6006 4900 0000 0005'],
  ['a card pasted behind', CARD, '6006490000000005', '6006 4900 0000 00056006490000000105', '6006 4900 0000 0105'],
  ['a card pasted into it', CARD, '6006490000000005', '6006 4900 60064900000000130000 0005', '6006 4900 0000 0013'],
  ['a code pasted where it could begin twice', CODE, '123456', '123498765456', '123456'],
  ['a card pasted over it', CARD, '6006490000000005', 'Card 6006490000000013, PIN 1234', '6006 4900 0000 0013'],
  ['a deleted digit', CARD, '6006490000000005', '6006 4900 000 0005', '6006 4900 0000 005'],
  ['the next code filled in before', CODE, '123456', '654321123456', '654321'],
  ['a phone number pasted behind', PHONE, '3125550199', '(312) 555-0199+1 312-555-0100', '(312) 555-0100'],
  ['a further digit of a phone number', PHONE, '3125550199', '(312) 555-01990', '(312) 555-01990'],
])('a full field and %s', (_, kind, number, typed, expected) => {
  renderThemed(<Form inputs={[field('number', kind)]} />);
  fireEvent.changeText(box('number'), number);
  fireEvent.changeText(box('number'), typed);
  expect(box('number')).toHaveDisplayValue(expected);
});

describe.each([
  ['through its context', Form],
  ['by its properties', FormOfOwnState],
])('a form given its state %s', (_, AnyForm) => {
  test('shows the error of a nested field, and takes it away once the field is mended', async () => {
    renderThemed(
      <AnyForm
        inputs={[field('address.city', { isRequired: true, helpText: 'Where to?' })]}
        colors={{ error: 'primary.dark' }}
      />,
    );
    expect(screen.getByText('Where to?')).toHaveStyle({ marginTop: -12 });

    await save();
    expect(screen.getByTestId('Required - errorMessage')).toHaveTextContent('Required');
    expect(screen.getByText('Where to?')).toHaveStyle({ marginTop: 3 });
    expect(box('address.city')).toHaveStyle({ borderColor: palette.primary.dark });

    await userEvent.type(box('address.city'), 'Ames');
    expect(screen.queryByTestId('Required - errorMessage')).toBeNull();
  });
});

function FormOfOwnState(props: IFormWithContextProps) {
  const { control, formState, handleSubmit } = useForm<{ address: { city: string } }>();
  return (
    <>
      <FormBase {...props} control={control} errors={formState.errors} />
      <PrimaryButton text="Save" onPress={() => handleSubmit(() => {})()} />
    </>
  );
}

test('the return key passes by rows, pickers and disabled fields, and at the end closes the keyboard', () => {
  const chained = (name: string, more?: Partial<FormInputDescriptor>) =>
    field(name, { ref: createRef<TextInput>(), isSubmitHandle: true, ...more });
  const phone = chained('phone', { maskInputType: 'cel-phone' });
  const passedBy = [
    chained('email', { isDisabled: true }),
    [chained('zip')],
    chained('state', { type: EInputTypes.DROPDOWN }),
  ];
  renderThemed(<Form inputs={[field('plain'), chained('name'), ...passedBy, phone, [chained('stall')]]} />);
  const focus = jest.mocked(phone.ref?.current?.focus);
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();

  fireEvent(box('plain'), 'submitEditing');
  fireEvent(box('name'), 'submitEditing');
  expect(focus?.mock.contexts.map(({ props }) => props.accessibilityLabel)).toEqual(['phone']);
  expect(dismiss).not.toHaveBeenCalled();

  fireEvent(box('phone'), 'submitEditing');
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test.each([['BaseForm'], ['BaseInput', 'PickupDate']])(
  "the theme's wrapper under %s hides everything a customer entered",
  (...keys) => {
    const renderWrapperComponent = ({ children, wrapperProps }: WrapperRendererArgs) => (
      <View {...wrapperProps}>{children}</View>
    );
    const inputs = [
      field('name'),
      [field('zip')],
      field('birthday', { type: EInputTypes.DATEPICKER, defaultValue: '05-17' }),
    ];
    renderThemed(
      <Form inputs={inputs} wrapperProps={{ testID: 'private' }} />,
      Object.fromEntries(keys.map((key) => [key, { baseProps: { renderWrapperComponent } }])),
    );

    const wrapped = screen
      .getAllByTestId('private')
      .map(
        (wrapper) =>
          within(wrapper).queryAllByLabelText(/name|zip/).length + within(wrapper).queryAllByText('05-17').length,
      );
    expect(wrapped).toEqual([1, 1, 1]);
  },
);

test('labels carry their marks and tooltip; without them only rows keep theirs', () => {
  const inputs = [
    field('email', { isTooltipRequired: true, emailInfoMessage: 'For receipts' }),
    field('name', { isRequired: true, emailInfoMessage: 'Never shown' }),
    [field('zip')],
  ];
  renderThemed(<Form inputs={inputs} isOptionalLabelNeeded tooltip={<Text>?</Text>} />, {
    ControlledInput: { baseProps: { showInfoMessagePredicate: ({ name }: FormInputDescriptor) => name === 'email' } },
  });
  expect(screen.getByTestId('email Label')).toHaveTextContent('email(Optional)?');
  expect(screen.getByTestId('name Label')).toHaveTextContent('name*');
  expect(screen.getAllByText(/For receipts|Never shown/)).toHaveLength(1);

  screen.rerender(<Form inputs={inputs} keepLabel={false} />);
  expect(screen.getAllByTestId(/ Label$/).map(({ props }) => props.testID)).toEqual(['zip Label']);
});
