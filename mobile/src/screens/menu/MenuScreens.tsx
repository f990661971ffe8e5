import { EMenuTabScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { productScreens } from '../product/ProductScreens';
import { NestedMenuScreen } from './NestedMenuScreen';
import { ProductListScreen } from './products/ProductListScreen';

const { Group, Screen } = createStack();

/** The way from a category to a product's page. A stack that includes it keeps the customer in its own tab. */
export const menuScreens = (
  <Group>
    <Screen name={EMenuTabScreens.NESTED_MENU} getComponent={() => NestedMenuScreen} />
    <Screen name={EMenuTabScreens.PRODUCTS} getComponent={() => ProductListScreen} />
    {productScreens}
  </Group>
);
