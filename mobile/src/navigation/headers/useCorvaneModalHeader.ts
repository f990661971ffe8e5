import type { StackNavigationOptions } from '@react-navigation/stack';
import { theme } from '../../theme/navigationTheme';
import { headers } from '../../theme/sheets/headers';
import { fadeLeftButtonOnly, useHeaderBar } from './useHeaderBar';

/** For a simple header with a title, in stacks that open over the tabs. */
export function useCorvaneModalHeader() {
  const { header, tint } = theme.light.colors;

  return {
    ...useHeaderBar(header, tint),
    headerRightContainerStyle: { paddingRight: 20 },
    headerTitleStyle: headers.cardHeader,
    headerStyleInterpolator: fadeLeftButtonOnly,
  } satisfies StackNavigationOptions;
}
