/*
 * Finds a restaurant for pickup, or checks an address for delivery, on one screen whose content
 * follows the active tab. Searches start from the search bar, the location button or the opening
 * of the screen, and they all go through `usePlaceSearch`. The results are read back from the
 * Redux store, by this screen for the delivery address and by `StoreProvider` for the map and the
 * list. One `pick` function serves both the list and a deep link. What a visit leaves in the Redux
 * store is cleared when the screen closes.
 */
import {
  EOrderOption,
  getUserCurrentGeolocationForMap_CANCEL,
  isEmptyRecord,
  resetDeliveryLocationRangeCheck,
  type StoreState,
  updateUserCurrentGeolocation,
} from '@corvane/core';
import { useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { logLocationEngagement } from '../../analytics/events/locations';
import { ELocationEvent } from '../../analytics/vocabulary/parameterValues';
import { AfterFirstPaint } from '../../components/screen/AfterFirstPaint';
import { Screen } from '../../components/screen/Screen';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_CONFIRM_DELIVERY_ADDRESS } from '../../config/features/locations';
import type { LocationsParams } from '../../config/navigation/params/locations';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { PermissionResult } from '../../utils/permissions/permissions';
import { ConfirmDeliveryAddress } from './delivery/ConfirmDeliveryAddress';
import { LocationOutOfBounds } from './delivery/LocationOutOfBounds';
import { StoreDrawer } from './drawer/StoreDrawer';
import { useLocationListAnimation } from './drawer/useLocationListAnimation';
import { EmptyStoreList } from './list/EmptyStoreList';
import { StoreList, type StoreListHandle } from './list/StoreList';
import { useDeepLinkedStore } from './list/useDeepLinkedStore';
import { StoreMap } from './map/StoreMap';
import { useMoveMapToStart } from './map/useMoveMapToStart';
import { usePermissionStatus } from './permission/usePermissionStatus';
import { useStorePick } from './pick/useStorePick';
import { StoreProvider } from './StoreProvider';
import { LocationsSearchBar, type SearchBarHandle } from './search/LocationsSearchBar';
import { usePlaceSearch } from './search/usePlaceSearch';
import { useActiveTab } from './useActiveTab';

/**
 * One shared object, so that a route without parameters gives hooks the same `params` on each
 * render. A literal inside the component would look like a change every time.
 */
const NO_PARAMS: LocationsParams = {};

/** When the screen closes, clears the search text and the delivery address that was found. */
function useVisit() {
  // Gives access to the state without subscribing, so the effect below runs once per visit and not
  // after each change of state.
  const appStore = useStore<StoreState>();

  useLayoutEffect(() => {
    function forgetDeliveryCheck() {
      appStore.dispatch(resetDeliveryLocationRangeCheck());
      appStore.dispatch(slices.geolocation.actions.clearCurrentDeliveryLocationDetails());
    }

    // Also clear the address now, because a slow search may have stored it after the screen was closed.
    forgetDeliveryCheck();
    // Read once, when the screen opens. With a selector as a dependency, choosing another
    // restaurant would run the cleanup in mid-visit and log the event again. Without a chosen
    // restaurant, nothing is logged.
    const store = select.user.store(appStore.getState());
    if (store) logLocationEngagement(ELocationEvent.CHANGE_LOCATION_CTA, store.displayName, store.storeId);
    return () => {
      appStore.dispatch(getUserCurrentGeolocationForMap_CANCEL());
      appStore.dispatch(slices.geolocation.actions.clearSearchValue());
      forgetDeliveryCheck();
      appStore.dispatch(slices.storeData.actions.clearLocationPromoInfo());
    };
  }, [appStore]);
}

export function LocationsScreen({ route }: ScreenProps<'LOCATIONS'>) {
  const params = route.params ?? NO_PARAMS;
  // Only an explicit `false` counts, so a missing `shouldRefreshStoreList` doesn't prefer the
  // device. For example, `{}` gives false, and the list starts at the chosen restaurant. `{
  // shouldRefreshStoreList: false }` gives true, and the search bar starts empty.
  const prefersDevice = params.shouldRefreshStoreList === false || !!params.startsAtOwnPosition;
  const dispatch = useAppDispatch();
  const { activeTab, switchTabHandler } = useActiveTab(params);
  const searchBar = useRef<SearchBarHandle>(null);
  const { searchPlace, searchAroundDevice } = usePlaceSearch(activeTab);

  // Declared before `usePermissionStatus` because that hook takes this function and returns
  // `allowLocation`, which `showOwnPosition` then passes back in here. Called without an argument,
  // the search gets no permission check of its own.
  function goToDevice(isAllowed?: () => Promise<boolean>) {
    // Removes the typed address, which would no longer match the results around the device.
    searchBar.current?.clear();
    void searchAroundDevice({ isPressedFor: true, isAllowed });
  }

  const { status, allowLocation } = usePermissionStatus(goToDevice);
  const isGranted = status === PermissionResult.Granted;
  const showOwnPosition = () => goToDevice(allowLocation);
  const drawer = useLocationListAnimation(activeTab);
  const pick = useStorePick(params);
  // Empty on the delivery tab, where the drawer isn't rendered. A press on a pin then scrolls
  // nothing.
  const list = useRef<StoreListHandle>(null);
  useMoveMapToStart({
    activeTab,
    permission: status,
    prefersDevice,
    // Nobody pressed a button for this search, unlike the one in `goToDevice`, and the flag passes
    // that on.
    searchAroundDevice: () => void searchAroundDevice({ isPressedFor: false }),
  });
  useDeepLinkedStore(params.deeplinkLocationId, pick);
  useVisit();

  function search(address: string, placeId: string) {
    // Updates the position only if permission was already granted, so that typing an address
    // doesn't depend on it. The search doesn't wait for the update.
    if (isGranted) void dispatch(updateUserCurrentGeolocation());
    searchPlace(address, placeId);
  }

  const isDelivery = activeTab === EOrderOption.DELIVERY;
  const isOutOfRange = useAppSelector(select.geolocation.isCurrentDeliveryLocationOutOfRange);
  // Reduces the details to a boolean inside the selector, so that this line rerenders the screen
  // only when an address appears or disappears, not when its details change.
  const hasPlace = useAppSelector((state) => !isEmptyRecord(select.geolocation.currentDeliveryLocationDetails(state)));
  // Needs an address that is in range, so the confirmation and the out-of-range message can't show
  // together. On the pickup tab this is false even if an address is stored.
  const isConfirmable = isDelivery && hasPlace && !isOutOfRange;
  // Brands in this list keep the map and show the short confirmation below it. For the others, the
  // confirmation takes the map's place.
  const confirmsUnderMap = isBrandIn(BRANDS_WITH_CONFIRM_DELIVERY_ADDRESS);

  return (
    <Screen edges={[]} testID="locationScreenContainer">
      <LocationsSearchBar
        ref={searchBar}
        activeTab={activeTab}
        startsEmpty={prefersDevice}
        switchTabHandler={switchTabHandler}
        onSearch={search}
      >
        <StoreProvider proposedStoreId={params.proposedStoreId}>
          {isConfirmable && !confirmsUnderMap ? null : (
            <AfterFirstPaint>
              <StoreMap
                activeTab={activeTab}
                locationEnabled={isGranted}
                onPressLocation={showOwnPosition}
                onPinClick={(index) => list.current?.scrollToStore(index)}
              />
            </AfterFirstPaint>
          )}
          {isConfirmable ? (
            <ConfirmDeliveryAddress params={params} kind={confirmsUnderMap ? 'short' : undefined} />
          ) : null}
          {isDelivery && isOutOfRange ? (
            <LocationOutOfBounds
              switchTabHandler={switchTabHandler}
              onCloseClick={() => dispatch(resetDeliveryLocationRangeCheck())}
            />
          ) : null}
          {isDelivery ? null : (
            <StoreDrawer {...drawer}>
              <StoreList
                ref={list}
                params={params}
                startsAtChosenStore={!prefersDevice}
                isGeolocationPermissionGranted={isGranted}
                onPick={pick}
                emptyListComponent={<EmptyStoreList permission={status} onPressRequestLocation={showOwnPosition} />}
              />
            </StoreDrawer>
          )}
        </StoreProvider>
      </LocationsSearchBar>
    </Screen>
  );
}
