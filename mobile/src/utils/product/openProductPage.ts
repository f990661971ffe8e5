import type { NavigationProp } from '@react-navigation/native';
import type { ProductDetailsParams } from '../../config/navigation/params/product';
import type { AppParamList } from '../../config/navigation/routeParams';
import { EMenuTabScreens } from '../../config/navigation/routes';

/** Opens the page of a single product or of a combo, in the stack of the screen that asks. */
export function openProductPage(
  navigation: Pick<NavigationProp<AppParamList>, 'navigate'>,
  product: { hasChildItems?: boolean },
  params: ProductDetailsParams,
): void {
  if (product.hasChildItems) navigation.navigate(EMenuTabScreens.COMBO_PRODUCT_DETAILS, params);
  else navigation.navigate(EMenuTabScreens.SINGLE_PRODUCT_DETAILS, params);
}
