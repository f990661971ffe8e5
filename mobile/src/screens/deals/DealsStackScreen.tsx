import { EDealsScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { DealDetailsScreen } from './details/DealDetailsScreen';
import { DealsScreen } from './list/DealsScreen';

const Stack = createStack();

/**
 * The list of deals and the details of a deal. Opens in front of the tabs. At Mervos, also opens inside the deals tab.
 */
export function DealsStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EDealsScreens.DEALS_LIST} component={DealsScreen} />
      <Stack.Screen name={EDealsScreens.DEAL_DETAILS} getComponent={() => DealDetailsScreen} />
    </Stack.Navigator>
  );
}
