import { screen, userEvent } from '@testing-library/react-native';
import { swipe } from '../testing/gestures';
import { palette, renderThemed } from '../testing/renderThemed';
import { Dropdown } from './Dropdown';
import { PickupField } from './PickupField';

describe('a drop-down', () => {
  const dataset = ['Illinois', 'Iowa'];

  test('opens on the current choice, and closes on a new one or by cancelling', async () => {
    const onChange = jest.fn();
    renderThemed(<Dropdown value="Iowa" dataset={dataset} onChange={onChange} />, {
      Dropdown: { baseProps: { title: 'Select' } },
    });

    await userEvent.press(screen.getByRole('combobox'));
    expect(screen.getByRole('heading')).toHaveTextContent('Select');
    expect(screen.getByRole('radio', { name: 'Iowa' })).toBeChecked();
    await userEvent.press(screen.getByText('Cancel'));
    expect(screen.queryByText('Illinois')).toBeNull();

    await userEvent.press(screen.getByRole('combobox'));
    await userEvent.press(screen.getByText('Illinois'));
    expect(onChange.mock.calls).toEqual([['Illinois']]);
    expect(screen.queryByText('Illinois')).toBeNull();
  });

  test('closes unchanged when its header is swiped down', async () => {
    const onChange = jest.fn();
    renderThemed(<Dropdown dataset={dataset} onChange={onChange} />);
    await userEvent.press(screen.getByRole('combobox'));
    swipe(screen.getByTestId('pickerHeader'), 200);

    expect(screen.queryByText('Illinois')).toBeNull();
    expect(onChange).not.toHaveBeenCalled();
  });

  test('stays shut while disabled, and then looks disabled even in error', async () => {
    renderThemed(
      <Dropdown
        dataset={dataset}
        error="Required"
        isDisabled
        colors={{ error: 'error.main', disabledBorderColor: 'grey.4' }}
      />,
    );
    await userEvent.press(screen.getByRole('combobox'));

    expect(screen.queryByText('Illinois')).toBeNull();
    expect(screen.getByTestId('dropdownBox')).toHaveStyle({ borderColor: palette.grey[4], marginBottom: 6 });
  });
});

test("a caller's styles replace those of a pickup field, but for its error look, unless they are to be merged", () => {
  const styles = { container: { margin: 2 }, errorContainer: { borderColor: 'orange' } };
  renderThemed(<PickupField hasError styles={styles} />);
  expect(screen.getByTestId('pickupFieldBox')).toHaveStyle({ margin: 2, borderColor: palette.error.main });
  expect(screen.getByTestId('pickupFieldBox')).not.toHaveStyle({ height: 50 });

  screen.rerender(<PickupField hasError styles={styles} replaceStyles={false} />);
  expect(screen.getByTestId('pickupFieldBox')).toHaveStyle({ margin: 2, height: 50, borderColor: 'orange' });
});
