/*
 * Shows the restaurant's beers in tabs by type, with a table for the active tab. The list comes
 * from Redux, from the restaurant object or from a request, in that order, and the tabs are
 * derived from it. Nothing is rendered until there is at least one tab, so the parent hears of the
 * section's position only once the list is there.
 */
import { EBeerType, type StoreInfo } from '@corvane/core';
import { DetailsHeader, type TabItem, Tabs } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocalTapListPromoImage } from '../../../assets/images/drawings/LocalTapListPromoImage';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { getLocalTapsListTabs } from './getLocalTapsListTabs';
import { LocalTapListTable } from './LocalTapListTable';

const { useGetLocalTapListQuery } = queryApi.hooks;

const { DOMESTIC, CRAFT, IMPORTED } = EBeerType;
const TEXTS = 'storeLocation.locationDetails.localTapList';

/**
 * `name` does double duty: it identifies the tab and is the key under which the beers are looked
 * up in `beersByType`.
 */
const TABS: Record<EBeerType, TabItem<EBeerType>> = {
  DOMESTIC: { name: DOMESTIC, icon: 'wheat', iconSize: 18, text: t(`${TEXTS}.beerType.domestic`) },
  CRAFT: { name: CRAFT, icon: 'beer', iconSize: 18, text: t(`${TEXTS}.beerType.craft`) },
  IMPORTED: { name: IMPORTED, icon: 'beer', iconSize: 18, text: t(`${TEXTS}.beerType.imported`) },
};

function useTapList({ storeId, localTapList }: StoreInfo) {
  const stored = useAppSelector(select.store.localTapListByStoreId(storeId)) ?? localTapList;
  // The request is made only if neither Redux nor `store` has a list. `currentData` is undefined
  // while another `storeId` loads, so the previous restaurant's beers do not appear under the new
  // one.
  const { currentData } = useGetLocalTapListQuery(
    { locationId: storeId },
    { skip: !!stored, refetchOnMountOrArgChange: true },
  );
  // The app stores lists only for restaurants in the search results.
  return stored ?? currentData?.localTapList;
}

/** The beers that the restaurant has on tap. */
export function LocalTapList({ store, setYCoordinate }: { store: StoreInfo; setYCoordinate: (y: number) => void }) {
  const tapList = useTapList(store);
  const tabs = getLocalTapsListTabs(tapList, TABS);
  // Stays undefined until the customer taps a tab, so the first tab is the default even when the
  // list arrives after the first render.
  const [chosenTab, setChosenTab] = useState<EBeerType>();
  const activeTab = chosenTab ?? tabs[0]?.name;
  if (!activeTab || tabs.length === 0) return null;

  // `y` is relative to the parent. It serves as a scroll offset only while this component sits
  // directly in the scroll view's content.
  return (
    <View style={styles.section} onLayout={({ nativeEvent }) => setYCoordinate(nativeEvent.layout.y)}>
      <DetailsHeader hasBookmark bookmarkStyle={styles.bookmark}>
        {t(`${TEXTS}.header`)}
      </DetailsHeader>
      <LocalTapListPromoImage width="100%" height={244} />
      <Tabs
        tabs={tabs}
        activeTab={activeTab}
        onTabPress={setChosenTab}
        tabIconColor="common.black"
        activeTabIconColor="common.black"
        tabNameStyles={styles.tabName}
        activeTabNameStyles={styles.tabName}
        activeBorderStyles={styles.underline}
        tabItemContainerStyle={styles.tab}
      />
      <LocalTapListTable data={tapList?.beersByType?.[activeTab]?.items ?? []} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 15, marginHorizontal: 20, marginBottom: 40, paddingTop: 15 },
  bookmark: { width: 40, height: 8 },
  tabName: { color: palette.common.black },
  underline: { backgroundColor: palette.common.black },
  tab: { borderBottomColor: palette.grey[3] },
});
