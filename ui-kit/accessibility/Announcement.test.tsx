import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Text } from '../elements/Text';
import { renderThemed } from '../testing/renderThemed';
import { Announcement } from './Announcement';

const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
const textsSaid = () => said.mock.calls.map(([text]) => text);
beforeEach(() => said.mockClear());

test('an alert is said when it comes, when it changes, and when it comes back', () => {
  const alert = (text: string) => <Text role="alert">{text}</Text>;
  renderThemed(alert('Too low'));
  for (const shown of [alert('Too low'), alert('Too high'), <Text key="fine">Fine</Text>, alert('Too high')])
    screen.rerender(shown);
  expect(textsSaid()).toEqual(['Too low', 'Too high', 'Too high']);
});

test('a total is said only once it changes', () => {
  const total = (text?: string) => <Announcement onlyChanges text={text} />;
  renderThemed(total('Total $5'));
  for (const text of [undefined, 'Total $9']) screen.rerender(total(text));
  expect(textsSaid()).toEqual(['Total $9']);
});

test('a covered page keeps silent', () => {
  const covered = { isFocused: () => false } as NavigationProp<ParamListBase>;
  renderThemed(
    <NavigationContext value={covered}>
      <Announcement text="Sold out" />
    </NavigationContext>,
  );
  expect(textsSaid()).toEqual([]);
});
