import { screen } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { renderThemed } from '../testing/renderThemed';
import { GradientWrapper } from './GradientWrapper';

test('touches pass through its colours, whose native view would keep them from the page beneath', () => {
  renderThemed(<GradientWrapper />);
  const colours = screen.UNSAFE_getByType(LinearGradient);
  expect(StyleSheet.flatten(colours.props.style)).toMatchObject({ pointerEvents: 'none' });
});
