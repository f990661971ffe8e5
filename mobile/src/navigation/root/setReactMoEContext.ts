import { ignoreErrors, textAt } from '@corvane/core';
import { messaging } from '@corvane/platform';
import { EDealsScreens, EMenuTabScreens } from '../../config/navigation/routes';

function detailsOf(routeName: string, params: unknown): (string | undefined)[] {
  switch (routeName) {
    case EMenuTabScreens.PRODUCTS:
      return [textAt(params, 'category', 'categoryName'), textAt(params, 'category', 'categoryId')];
    case EMenuTabScreens.SINGLE_PRODUCT_DETAILS:
    case EMenuTabScreens.COMBO_PRODUCT_DETAILS:
    case EDealsScreens.DEAL_DETAILS:
      return [textAt(params, 'id')];
    default:
      return [];
  }
}

/** Tells MoEngage which page is open, so that it can show this page's campaigns. Unrelated to React's contexts. */
export function setReactMoEContext(routeName = '', params?: object): void {
  const context = [routeName, ...detailsOf(routeName, params).map((detail) => detail ?? '')];
  void ignoreErrors(() => messaging.setContext(context));
}
