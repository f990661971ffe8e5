import { EMenuTabScreens } from '../../config/navigation/routes';
import { createStack } from '../../navigation/createStack';
import { productScreens } from '../product/ProductScreens';
import { NestedMenuScreen } from './NestedMenuScreen';
import { ProductListScreen } from './products/ProductListScreen';

const { Group, Screen } = createStack();

/** Any tab's stack can include these screens, so that products open in the same tab. */
export const menuScreens = (
  <Group>
    <Screen name={EMenuTabScreens.NESTED_MENU} getComponent={() => NestedMenuScreen} />
    <Screen name={EMenuTabScreens.PRODUCTS} getComponent={() => ProductListScreen} />
    {productScreens}
  </Group>
);
