import { createStackNavigator } from '@react-navigation/stack';
import type { AppParamList } from '../../config/navigation/routeParams';
import { EAppTabsRoutes } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { menuScreens } from '../menu/MenuScreens';
import { PlaceholderScreen } from '../placeholder/PlaceholderScreen';

const Stack = createStackNavigator<AppParamList>();

/** The product pages are here too, so that editing a line keeps the bag tab selected. */
export function BagStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EAppTabsRoutes.BAG_SCREEN} component={PlaceholderScreen} />
      {menuScreens}
    </Stack.Navigator>
  );
}
