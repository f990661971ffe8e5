import { createStackNavigator } from '@react-navigation/stack';
import type { AppParamList } from '../../config/navigation/routeParams';
import { EHomeTabScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { menuScreens } from '../menu/MenuScreens';
import { HomeScreen } from './HomeScreen';

const Stack = createStackNavigator<AppParamList>();

export function HomeStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EHomeTabScreens.HOME} component={HomeScreen} />
      {menuScreens}
    </Stack.Navigator>
  );
}
