import { EDealsScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { DealDetailsScreen } from './details/DealDetailsScreen';
import { DealsScreen } from './list/DealsScreen';

const Stack = createStack();

/** Opens in front of the tabs and, at Mervos, also inside the deals tab. */
export function DealsStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EDealsScreens.DEALS_LIST} component={DealsScreen} />
      <Stack.Screen name={EDealsScreens.DEAL_DETAILS} getComponent={() => DealDetailsScreen} />
    </Stack.Navigator>
  );
}
