/*
 * Shows the menu categories offered at this moment, or a substitute page when there is no menu at
 * all. The offered categories go through `useMenuCategories`, which can reorder them, and then to
 * `CategoryRows`. Besides the display, the screen opens an item linked in its route, logs visits
 * and returns to the top for another store. Its hooks all run before the early return, because
 * React needs the same hooks in the same order at every render.
 */
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { logViewHome } from '../../analytics/attribution/browsingEvents';
import { setStoreProperty } from '../../analytics/userProperties';
import { MissingMenu } from '../../components/menu/MissingMenu';
import { RestsWhileCovered } from '../../components/screen/RestsWhileCovered';
import { Screen } from '../../components/screen/Screen';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useDeeplinkData } from '../../hooks/app/useDeeplinkData';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { CategoryRows, MenuPageTitle } from './categories/CategoryRows';
import { useMenuCategories } from './categories/useMenuCategories';
import { useOpenLinkedItem } from './categories/useOpenLinkedItem';

export function MenuScreen({ route, navigation }: ScreenProps<'MENU'>) {
  const offered = useTimeDependentSelector(select.menu.shownCategories);
  // Counts the categories without regard to the time. A menu with nothing to offer right now still
  // counts as a menu, so it gets the empty state of `CategoryRows` and not `MissingMenu`.
  const hasMenu = useAppSelector((state) => select.menu.categories(state).length > 0);
  const categories = useMenuCategories(offered);
  const list = useScrollToTopForNewStore();

  useOpenLinkedItem({ route, navigation });
  useLogVisits();

  const heading = <MenuPageTitle testID="Menu Tab Heading">{t('menu.navTitle')}</MenuPageTitle>;
  if (!hasMenu) return <MissingMenu heading={heading} />;

  return (
    <Screen scroll={{ ref: list, testID: 'categoriesListContainer', showsVerticalScrollIndicator: false }}>
      {heading}
      <RestsWhileCovered>
        <CategoryRows categories={categories} />
      </RestsWhileCovered>
    </Screen>
  );
}

/** Also reports the store to analytics. */
function useScrollToTopForNewStore() {
  const list = useRef<ScrollView>(null);
  const store = useAppSelector(select.user.store);
  const storeNumber = useAppSelector(select.user.storeId);
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);

  // New data of the same store must not move the menu while the customer scrolls.
  useEffect(() => {
    // The ref is null while `MissingMenu` takes the place of the list, and then there is nothing
    // to scroll.
    if (storeNumber) list.current?.scrollTo({ y: 0, animated: true });
  }, [storeNumber]);
  useEffect(() => {
    if (store) setStoreProperty({ storeNumber, isOAEnabled: String(!!takesOrders) });
  }, [store, storeNumber, takesOrders]);

  return list;
}

function useLogVisits() {
  const link = useDeeplinkData();
  // React Navigation runs a focus effect again if its callback changes while the screen is
  // focused. A plain inline function would therefore log another visit at every render.
  useFocusEffect(
    useEventCallback(() => {
      if (!isBrandIn(BRAND_IDS.Nobix)) logViewHome(link);
    }),
  );
}
