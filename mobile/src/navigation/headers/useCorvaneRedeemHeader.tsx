import { HeaderButtonLeft, useColor } from '@corvane/ui-kit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { headers } from '../../theme/sheets/headers';
import { asWritten, font } from '../../theme/textStyle';
import { useHeaderBar } from './useHeaderBar';

/** For redeeming a deal. */
export function useCorvaneRedeemHeader() {
  return {
    ...useHeaderBar(useColor('primary.light'), useColor('common.white')),
    headerTitleStyle: { ...headers.cardHeader, ...font('header'), ...asWritten, lineHeight: 26 },
    headerLeft: ({ onPress, tintColor }) => <HeaderButtonLeft closeButton onPress={onPress} iconColor={tintColor} />,
  } satisfies StackNavigationOptions;
}
