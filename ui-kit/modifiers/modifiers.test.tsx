import { screen, userEvent } from '@testing-library/react-native';
import { Text } from '../elements/Text';
import { renderThemed } from '../testing/renderThemed';
import { ModifierCard } from './ModifierCard';
import { ModifierProductCard } from './ModifierProductCard';
import { OptionItem } from './OptionItem';
import { EActiveElement } from './SelectionControl';

describe.each([
  ['ModifierCard', 'checkbox', ModifierCard, {}],
  ['ModifierProductCard', 'checkbox', ModifierProductCard, {}],
  ['ModifierProductCard', 'radio', ModifierProductCard, { type: EActiveElement.radio }],
] as const)('%s with a %s', (_, role, Card, props) => {
  test.each([
    [false, 2],
    [true, 0],
  ])('disabled %s: card and control report %i presses between them', async (disabled, presses) => {
    const onPress = jest.fn();
    await renderThemed(<Card {...props} title="Bacon" disabled={disabled} onPress={onPress} />);
    await userEvent.press(screen.getByText('Bacon'));
    await userEvent.press(screen.getByRole(role, { name: 'Bacon' }));
    expect(onPress).toHaveBeenCalledTimes(presses);
  });
});

test("a tile's own content takes the place of title and subtitle", async () => {
  await renderThemed(<ModifierCard title="Bacon" subtitle="$1" content={<Text>Pick one</Text>} showCheckbox={false} />);
  expect(screen.getByRole('button')).toHaveTextContent('Pick one');
});

test('the modify link comes with the selection, and leaves it alone', async () => {
  const [onPress, onProductModify] = [jest.fn(), jest.fn()];
  const card = { title: 'Fries', type: EActiveElement.radio, isModifyingAvailable: true, onPress, onProductModify };
  await renderThemed(<ModifierProductCard {...card} />, {
    ModifierProductCard: { baseProps: { modifyText: 'Modify' } },
  });
  expect(screen.getByTestId('Fries-radioButton')).not.toBeChecked();
  expect(screen.queryByText('Modify')).toBeNull();

  await screen.rerender(<ModifierProductCard {...card} selected />);
  await userEvent.press(screen.getByText('Modify'));
  expect(screen.getByTestId('Fries-radioButtonSelected')).toBeChecked();
  expect(onProductModify).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});

test.each([
  { featureFlag: null, disabled: false, presses: 1, opacity: 1 },
  { featureFlag: undefined, disabled: true, presses: 0, opacity: 1 },
  { featureFlag: false, disabled: false, presses: 0, opacity: 0.5 },
])('an option with flag $featureFlag, disabled $disabled', async ({ featureFlag, disabled, presses, opacity }) => {
  const handleSelect = jest.fn();
  await renderThemed(
    <OptionItem option={{ title: 'Patio', featureFlag }} isActive disabled={disabled} handleSelect={handleSelect} />,
    {
      OptionItem: { baseStyles: { active: { borderColor: '#111111', opacity: 1 } } },
    },
  );
  const option = screen.getByRole('radio', { checked: true });
  await userEvent.press(option);
  expect(handleSelect).toHaveBeenCalledTimes(presses);
  const [, row] = option.findAll((node) => typeof node.type === 'string');
  expect(row).toHaveStyle({ borderColor: '#111111', borderWidth: 1, opacity });
});
