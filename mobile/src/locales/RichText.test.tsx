import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { RichText } from './RichText';

const show = (props: ComponentProps<typeof RichText>) =>
  render(
    <Text testID="line">
      <RichText {...props} />
    </Text>,
  );

test.each([
  ['Main St', 'Main St'],
  ['Main</> <i>St</i> < 5', 'Main St < 5'],
])('the tagged part around %j is put into its element, and the rest stays plain', (location, shown) => {
  show({ textKey: 'navigation.header.pickupRich', values: { location }, components: { b: <Text testID="bold" /> } });

  expect(screen.getByTestId('line')).toHaveTextContent(`PICKUP: ${shown}`);
  expect(screen.getByTestId('bold')).toHaveTextContent(shown);
});

test('each link of a text gets its own element', () => {
  const open = jest.fn();
  show({
    textKey: 'updateProfilePrompts.termsAndConditionsAgree.description',
    components: { Link1: <Text onPress={() => open('terms')} />, Link2: <Text onPress={() => open('privacy')} /> },
  });

  fireEvent.press(screen.getByText('Privacy Policy'));
  fireEvent.press(screen.getByText('Terms of Use'));
  expect(open.mock.calls).toEqual([['privacy'], ['terms']]);
});
