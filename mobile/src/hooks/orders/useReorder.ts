import { addMultipleToBag, type NewBagLine, type OrderRecord, type RootState, type StoreState } from '@corvane/core';
import { useRoute } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { mParticleReorder } from '../../analytics/customerData/commerceEvents';
import { logCTAOrderHistory, logReOrderFromOrderHistory } from '../../analytics/events/orders';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { showBagNotificationTooltip } from '../../components/notices/notices';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { LINE_EQUALITY_RULES } from '../../config/constants/bag';
import { SHOULD_INCLUDE_ALL_PRODUCT_MODIFIERS_FOR_REORDER } from '../../config/features/orders';
import { t } from '../../locales/t';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { hasAvailableItems } from '../../utils/bag/lineAvailability';
import { sourceOf } from '../../utils/bag/recipeNotes';
import { getAddToBagItems, transformOrderItemToBagItem } from '../../utils/bag/reorder';
import { withDefaultToppings } from '../../utils/bag/withDefaultToppings';
import { openBag } from '../../utils/navigation/openTab';
import { orderIdOf, storeIdOf } from '../../utils/orders/orderFacts';
import { openStoreList } from '../../utils/stores/openLocations';

type Way = {
  /** Fits the choices to the menu's groups, if the dish still offers everything that was ordered. */
  fitsToMenu: boolean;
  listName: ERouteNames;
  /** If `undefined`, the food goes into the bag even if no store is chosen. */
  ifNoStore?: 'openStoreList' | 'openStoreListThenAdd';
  /** Despite the name, only makes the phone vibrate. */
  showsNotice?: boolean;
  /** When to report the reorder to the customer-data service. `undefined` means never. */
  tellsCustomerData?: 'atPress' | 'whenAdded';
  log?: (orderId: string, routeName: string) => void;
};

const { ORDER_DETAILS, ORDERS_LIST, RECENT_ORDERS } = ERouteNames;
const brandFitsToMenu = isBrandIn(SHOULD_INCLUDE_ALL_PRODUCT_MODIFIERS_FOR_REORDER);
const CANCELLED = { fitsToMenu: true, showsNotice: true, log: logReOrderFromOrderHistory };

/** How a reorder works in each place that offers it. */
const WAYS = {
  fulfilledDetails: {
    fitsToMenu: false,
    listName: ORDER_DETAILS,
    ifNoStore: 'openStoreList',
    log: () => logCTAOrderHistory(t('menu.productDetails.addToBag')),
  },
  cancelledDetails: { ...CANCELLED, listName: ORDER_DETAILS, ifNoStore: 'openStoreList' },
  completedDetails: {
    fitsToMenu: brandFitsToMenu,
    listName: ORDER_DETAILS,
    ifNoStore: 'openStoreList',
    tellsCustomerData: 'whenAdded',
  },
  completedCard: {
    fitsToMenu: brandFitsToMenu,
    listName: ORDERS_LIST,
    ifNoStore: 'openStoreList',
    tellsCustomerData: 'atPress',
    log: logReOrderFromOrderHistory,
  },
  cancelledCard: {
    ...CANCELLED,
    listName: ORDERS_LIST,
    ifNoStore: isBrandIn(BRAND_IDS.ZAQ) ? undefined : 'openStoreList',
  },
  homeCompletedCard: {
    fitsToMenu: brandFitsToMenu,
    listName: brandFitsToMenu ? ORDERS_LIST : RECENT_ORDERS,
    ifNoStore: 'openStoreListThenAdd',
    tellsCustomerData: 'whenAdded',
    log: logReOrderFromOrderHistory,
  },
  homeCancelledCard: { ...CANCELLED, listName: ORDERS_LIST, ifNoStore: 'openStoreListThenAdd' },
} satisfies Record<string, Way>;

export const isSoldOutAtChosenStore = (state: RootState, { items = [], isMBDP }: OrderRecord): boolean =>
  !isMBDP &&
  items.length > 0 &&
  select.user.orderAheadAvailable(state) &&
  // Before the menu has loaded, no food seems to be available.
  select.menu.hasProducts(state) &&
  !hasAvailableItems(items, select.menu.products(state));

/** Uses the menu's present prices. */
export function copiedLines(
  state: RootState,
  order: Pick<OrderRecord, 'items' | 'storeData' | 'fulfillment'>,
  { fitsToMenu, listName }: Pick<Way, 'fitsToMenu' | 'listName'>,
): NewBagLine[] {
  const products = select.menu.products(state);
  const ordered = order.items ?? [];
  const items = ordered.map((item) => withDefaultToppings(item, products));
  const lines = fitsToMenu
    ? getAddToBagItems(items, products, select.menu.productGroups(state))
    : items.map((item) => transformOrderItemToBagItem(item, products[item.productId]));
  return select.menu.priceLines(state)(
    lines.map((line, position) => ({
      ...line,
      listName,
      copyOf: ordered[position] && sourceOf(ordered[position], storeIdOf(order)),
    })),
  );
}

const tellCustomerData = (state: RootState, { items }: OrderRecord) =>
  void mParticleReorder(items, select.menu.products(state), select.analytics.storeForCustomerData(state));

function showNotice(state: RootState, [line]: readonly NewBagLine[]) {
  const productId = line?.productId ?? '';
  showBagNotificationTooltip({
    name: select.product.byId(productId)(state).displayName ?? line?.displayName,
    image: select.product.imageById(productId)(state).image,
  });
}

export function useReorder(place: keyof typeof WAYS) {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const { name: routeName } = useRoute();
  const way: Way = WAYS[place];

  return (order: OrderRecord) => {
    if (order.isMBDP) return;
    const state = appStore.getState();
    const orderId = orderIdOf(order);

    if (way.tellsCustomerData === 'atPress') tellCustomerData(state, order);
    const hasStoreThatTakesOrders = select.user.orderAheadAvailable(state);
    const mustChooseStore = way.ifNoStore === 'openStoreList' && !hasStoreThatTakesOrders;
    if (mustChooseStore || (way.ifNoStore !== 'openStoreListThenAdd' && isSoldOutAtChosenStore(state, order))) {
      return openStoreList({ viewFromOrderDetails: true });
    }
    const lines = copiedLines(state, order, way);
    if (way.ifNoStore === 'openStoreListThenAdd' && !select.user.storeId(state)) {
      const customerId = select.user.customerId(state);
      const reorderData = { addToBagItems: lines, confirmationNumber: orderId, customerId };
      return openStoreList({ isReordering: true, reorderData });
    }

    dispatch(addMultipleToBag(lines, LINE_EQUALITY_RULES));
    // `showNotice` only makes the phone vibrate here, because `openBag` below hides the toast.
    if (way.showsNotice) showNotice(state, lines);
    if (way.tellsCustomerData === 'whenAdded') tellCustomerData(state, order);
    way.log?.(orderId, routeName);
    openBag();
  };
}
