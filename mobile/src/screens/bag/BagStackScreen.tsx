import { EAppTabsRoutes } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { menuScreens } from '../menu/MenuScreens';
import { BagScreen } from './BagScreen';

const Stack = createStack();

/** The product pages are here too, so that editing a line keeps the bag tab selected. */
export function BagStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EAppTabsRoutes.BAG_SCREEN} component={BagScreen} />
      {menuScreens}
    </Stack.Navigator>
  );
}
