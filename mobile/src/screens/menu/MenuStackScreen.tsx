/*
 * Builds the stack of a menu tab: the category list is its first screen, and the shared
 * `menuScreens` open on top of it under the same header options.
 */
import { EMenuTabScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { MenuScreen } from './MenuScreen';
import { menuScreens } from './MenuScreens';

const Stack = createStack();

/** Used by the menu tab and the catering tab. */
export function MenuStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EMenuTabScreens.MENU} component={MenuScreen} />
      {menuScreens}
    </Stack.Navigator>
  );
}
