import { EOrderOption, withTypedHouseNumber } from '@corvane/core';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Inert } from '../../../components/screen/Inert';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  BRANDS_WITH_DELIVERY_AUTOSUGGEST,
  SHOULD_CLEAN_SEARCH_VALUE_ON_TAB_CHANGE,
} from '../../../config/features/locations';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { theme } from '../../../theme/navigationTheme';
import { shadows } from '../../../theme/shadows';
import { searchBarHeight } from '../layout';
import { AddressSuggestions } from './AddressSuggestions';
import { LocationSearchField } from './LocationSearchField';
import { OrderOptionTabs } from './OrderOptionTabs';
import { usePlaceSuggestions } from './usePlaceSuggestions';

/** `clear` empties the field and closes the suggestions. */
export type SearchBarHandle = { clear: () => void };

type LocationsSearchBarProps = {
  ref: Ref<SearchBarHandle>;
  activeTab: EOrderOption;
  /** If false, the field starts with the address of the selected restaurant or of the delivery. */
  startsEmpty: boolean;
  switchTabHandler: (tab: EOrderOption) => void;
  /** For a pickup search, `placeId` is empty. */
  onSearch: (address: string, placeId: string) => void;
  /** The suggestions cover these children, which don't render again while the customer types. */
  children: ReactNode;
};

export function LocationsSearchBar(props: LocationsSearchBarProps) {
  const { ref, activeTab, startsEmpty, switchTabHandler, onSearch, children } = props;
  const isDelivery = activeTab === EOrderOption.DELIVERY;
  const hasList = isDelivery && isBrandIn(BRANDS_WITH_DELIVERY_AUTOSUGGEST);
  const initialText = useAppSelector(isDelivery ? select.user.deliverySearchText : select.user.pickupAddressString);
  const places = useAppSelector(select.geolocation.locationPredictions);
  const showAutoFillDeliveryAddress = useAppSelector(select.remoteConfig.showAutoFillDeliveryAddress);
  const { suggestedFor, hasFailed, askNow, askAfterPause, clear } = usePlaceSuggestions();

  const [text, setText] = useState(startsEmpty ? '' : initialText);
  const [isListVisible, setIsListVisible] = useState(false);
  const [shown, setShown] = useState({ activeTab, startsEmpty });
  if (shown.activeTab !== activeTab || shown.startsEmpty !== startsEmpty) {
    setShown({ activeTab, startsEmpty });
    setIsListVisible(false);
    if (shown.activeTab === activeTab ? startsEmpty : isBrandIn(SHOULD_CLEAN_SEARCH_VALUE_ON_TAB_CHANGE)) setText('');
  }

  // Clear the suggestions when the tab changes and when the screen closes.
  useEffect(() => clear, [activeTab, clear]);

  function suggest(typed: string) {
    setIsListVisible(typed.trim() !== '');
    askAfterPause(typed);
  }

  function closeList() {
    setIsListVisible(false);
    clear();
  }

  useImperativeHandle(ref, () => ({
    clear() {
      setText('');
      closeList();
    },
  }));

  function submit(suggestion: string, placeId: string) {
    const address = hasList ? withTypedHouseNumber(suggestion, text) : suggestion;
    closeList();
    if (hasList) setText(address);
    onSearch(address, placeId);
  }

  function chooseSuggestion(address: string, placeId: string) {
    Keyboard.dismiss();
    submit(address, placeId);
  }

  function switchTab(tab: EOrderOption) {
    closeList();
    switchTabHandler(tab);
  }

  return (
    <>
      <OrderOptionTabs activeTab={activeTab} onTabPress={switchTab} />
      <View style={styles.bar}>
        <LocationSearchField
          text={text}
          setText={setText}
          activeTab={activeTab}
          placeholder={t(isDelivery ? 'locations.enterDeliveryAddress' : 'locations.searchPlaceholder')}
          focusedPlaceholder={t('locations.searchFocusedPlaceholder')}
          showAutoFillDeliveryAddress={showAutoFillDeliveryAddress}
          searchList={places}
          searchListText={suggestedFor}
          askForSuggestions={hasList ? askNow : undefined}
          onChangeText={hasList ? suggest : undefined}
          onClearText={closeList}
          onSubmit={submit}
        />
      </View>
      <View style={styles.below}>
        <View aria-hidden={isListVisible} style={[styles.below, isListVisible && styles.covered]}>
          <Inert when={isListVisible}>{children}</Inert>
        </View>
        {isListVisible ? (
          <AddressSuggestions
            hasFailed={hasFailed}
            onChoose={chooseSuggestion}
            onPickupInstead={() => switchTab(EOrderOption.PICKUP)}
          />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: searchBarHeight,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 9,
    backgroundColor: theme.light.colors.header,
    zIndex: 1,
    ...(isBrandIn(BRAND_IDS.Nobix) ? shadows.primaryShadow : shadows.cardShadow),
  },
  below: { flex: 1, overflow: 'hidden' },
  covered: { pointerEvents: 'none' },
});
