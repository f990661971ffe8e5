import { screen, userEvent } from '@testing-library/react-native';
import { Touchable } from '../elements/Touchable';
import { glyph, hidden, palette, renderThemed } from '../testing/renderThemed';
import { Checkbox, type CheckboxThemeEntry } from './Checkbox';
import { RadioButton } from './RadioButton';

test("a check box takes its variant's properties for its state; a caller's absent value erases none", () => {
  const Filled: CheckboxThemeEntry = {
    baseProps: {
      baseProps: { size: 20, iconRatio: 0.6, iconColor: 'common.white' },
      activeProps: { accessibilityLabel: 'selected', iconActiveColor: 'primary.main' },
      inactiveProps: { accessibilityLabel: 'not selected', iconName: 'close' },
    },
  };
  renderThemed(<Checkbox variant="Filled" size={undefined} />, { Filled });
  expect(screen.getByRole('checkbox', { name: 'not selected' })).not.toBeChecked();
  expect(screen.getByText(glyph('close'), hidden)).toHaveStyle({ fontSize: 12, color: palette.common.white });

  screen.rerender(<Checkbox variant="Filled" isActive label="Extra sauce" />);
  expect(screen.getByRole('checkbox', { name: 'Extra sauce' })).toBeChecked();
  expect(screen.getByText(glyph('check'), hidden)).toHaveStyle({ color: palette.primary.main });
});

test("a check box without a name does not read out its theme's text key", () => {
  const entry: CheckboxThemeEntry = { baseProps: { baseProps: { accessibilityLabel: 'components.checkbox.label' } } };
  renderThemed(<Checkbox />, { Checkbox: entry });
  expect(screen.getByRole('checkbox')).toHaveAccessibleName('checkbox');
});

describe.each([
  ['check box', Checkbox],
  ['radio button', RadioButton],
])('a %s', (_, Control) => {
  test('answers presses unless it is disabled', async () => {
    const onPress = jest.fn();
    renderThemed(<Control itemName="Ranch" onPress={onPress} />);
    await userEvent.press(screen.getByLabelText('Ranch'));
    screen.rerender(<Control itemName="Ranch" onPress={onPress} disabled />);
    await userEvent.press(screen.getByLabelText('Ranch'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test('without a handler leaves presses to the row around it', async () => {
    const onPress = jest.fn();
    renderThemed(
      <Touchable onPress={onPress}>
        <Control itemName="Ranch" />
      </Touchable>,
    );
    await userEvent.press(screen.getByLabelText('Ranch'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});
