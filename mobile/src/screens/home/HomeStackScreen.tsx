import { EHomeTabScreens, EMenuTabScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { lazyScreen } from '../lazyScreen';
import { HomeScreen } from './HomeScreen';

const Stack = createStack();

// Load these screens lazily, so that browsers can show home first.
const NESTED_MENU = lazyScreen('NestedMenuScreen');
const PRODUCTS = lazyScreen('ProductListScreen');
const SINGLE_PRODUCT = lazyScreen('SingleProductDetailsScreen');
const COMBO_PRODUCT = lazyScreen('ComboProductDetailsScreen');

export function HomeStackScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackHeader()}>
      <Stack.Screen name={EHomeTabScreens.HOME} component={HomeScreen} />
      <Stack.Screen name={EMenuTabScreens.NESTED_MENU} getComponent={NESTED_MENU} />
      <Stack.Screen name={EMenuTabScreens.PRODUCTS} getComponent={PRODUCTS} />
      <Stack.Screen name={EMenuTabScreens.SINGLE_PRODUCT_DETAILS} getComponent={SINGLE_PRODUCT} />
      <Stack.Screen name={EMenuTabScreens.COMBO_PRODUCT_DETAILS} getComponent={COMBO_PRODUCT} />
    </Stack.Navigator>
  );
}
