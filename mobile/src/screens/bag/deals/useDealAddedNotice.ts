import { type RootState, roundToCents, type StoreState } from '@corvane/core';
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { showBagNotificationTooltip } from '../../../components/notices/notices';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { isDiscountLoading } from '../../../store/isDiscountLoading';
import { select } from '../../../store/select/select';
import { findDiscountedItems } from '../../../utils/offers/appliedDiscounts';
import { getItemSize } from '../../../utils/product/getItemSize';

type Props = ScreenProps<'BAG_SCREEN'>;

const isDealDiscountReady = (state: StoreState) =>
  select.remoteConfig.newOMSMigrationFlagEnabled(state) &&
  !isDiscountLoading(state) &&
  select.bag.isDealFulfilled(state) &&
  select.bag.discountBagItems(state).length > 0;

function announceDiscountedItem(state: RootState) {
  const line = findDiscountedItems(select.bag.discount(state));
  if (!line) return;
  const { displayName, size } = select.product.byId(line.productId)(state);
  // `unitPriceOf` adds the modifiers' price, which is missing in the back end's price of a discounted item.
  const unitPriceOf = select.bag.unitPriceOf(state);
  const price = Number(line.price);
  showBagNotificationTooltip({
    name: displayName,
    image: select.product.imageById(line.productId)(state).image,
    price: roundToCents(unitPriceOf(line, price)),
    discount: roundToCents(unitPriceOf(line, Number(line.discountedPrice ?? price))),
    itemSize: getItemSize(select.menu.sizeGroups(state)[size ?? '']?.name),
    isInBag: true,
  });
}

/** Only for the new order system. With the old system, `useDealFlow` shows the notice at Nobix. */
export function useDealAddedNotice() {
  const navigation = useNavigation<Props['navigation']>();
  const appStore = useStore<StoreState>();
  const isFocused = useIsFocused();
  const isAwaited = useRoute<Props['route']>().params?.from === EModalScreens.REDEEM_DEAL;
  const isDue = useAppSelector((state) => isAwaited && isFocused && isDealDiscountReady(state));

  useEffect(() => {
    // A new discount may have started to load since this render.
    if (!isDue || !isDealDiscountReady(appStore.getState())) return;
    announceDiscountedItem(appStore.getState());
    navigation.setParams({ from: undefined });
  }, [isDue, appStore, navigation]);
}
