import { createStackNavigator } from '@react-navigation/stack';
import type { RouteParams } from '../../config/navigation/routeParams';
import { EMenuTabScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { MenuScreen } from './MenuScreen';
import { menuScreens } from './MenuScreens';

const Stack = createStackNavigator<RouteParams>();

export function MenuStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EMenuTabScreens.MENU} component={MenuScreen} />
      {menuScreens}
    </Stack.Navigator>
  );
}
