import { EOrderOption, type MenuCategory, type RootState } from '@corvane/core';
import { logAnalyticsEvent } from '../../../analytics/logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../../../analytics/vocabulary/eventNames';
import { EUserActions } from '../../../analytics/vocabulary/parameterValues';
import { select } from '../../../store/select/select';

/** Call this when the customer opens the product, not when the list shows it. */
export function logListItemView(state: RootState, productId: string, category: MenuCategory): void {
  const product = select.menu.products(state)[productId];
  if (!product) return;

  logAnalyticsEvent(ANALYTICS_EVENTS.VIEW_ITEM, {
    item_id: product.id,
    item_name: product.displayName,
    event_category: 'MENU',
    item_category: category.categoryName,
    item_category2: category.id,
    user_action: EUserActions.CLICK,
    is_local_product: product.isAvailable,
    is_logged_in: select.user.isLoggedIn(state),
    location_id: select.user.storeId(state),
    handoff_type: select.user.orderOption(state) === EOrderOption.DELIVERY ? 'Delivery' : 'Pickup',
  });
}
