import { EMenuTabScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { productScreens } from '../product/ProductScreens';
import { NestedMenuScreen } from './NestedMenuScreen';
import { ProductListScreen } from './products/ProductListScreen';

const { Group, Screen } = createStack();

/**
 * The screens from a category to a product page. A tab whose stack includes them can show products without a switch to
 * the menu tab.
 */
export const menuScreens = (
  <Group>
    <Screen name={EMenuTabScreens.NESTED_MENU} getComponent={() => NestedMenuScreen} />
    <Screen name={EMenuTabScreens.PRODUCTS} getComponent={() => ProductListScreen} />
    {productScreens}
  </Group>
);
