import { EDealsScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { DealDetailsScreen } from './details/DealDetailsScreen';
import { DealsScreen } from './list/DealsScreen';

const Stack = createStack();

/** The stack of the deals. It is a tab at Mervos. All brands also open it above the tabs, for a deal's details. */
export function DealsStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EDealsScreens.DEALS_LIST} component={DealsScreen} />
      <Stack.Screen name={EDealsScreens.DEAL_DETAILS} getComponent={() => DealDetailsScreen} />
    </Stack.Navigator>
  );
}
