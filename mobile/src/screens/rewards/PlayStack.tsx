import { createStackNavigator } from '@react-navigation/stack';
import type { RouteParams } from '../../config/navigation/routeParams';
import { EPlayTabScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { PlayScreen } from './play/PlayScreen';

const Stack = createStackNavigator<RouteParams>();

export function PlayStack() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EPlayTabScreens.PLAY_DASHBOARD} component={PlayScreen} />
    </Stack.Navigator>
  );
}
