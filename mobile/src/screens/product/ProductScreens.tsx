import { EMenuTabScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { ComboProductDetailsScreen, SingleProductDetailsScreen } from './ProductDetailsScreen';

const { Group, Screen } = createStack();

/** `HomeStackScreen` has its own copy of these routes, so change both together. */
export const productScreens = (
  <Group>
    <Screen name={EMenuTabScreens.SINGLE_PRODUCT_DETAILS} getComponent={() => SingleProductDetailsScreen} />
    <Screen name={EMenuTabScreens.COMBO_PRODUCT_DETAILS} getComponent={() => ComboProductDetailsScreen} />
  </Group>
);
