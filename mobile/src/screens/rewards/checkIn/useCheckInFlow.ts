/*
 * Takes a member from the location permission to a posted check-in, and on to an optional change
 * of the chosen restaurant. The store holds the result, local state holds the progress, and
 * `stateOf` merges both into the one state that the sheet shows. After the waits for the
 * permission and the restaurant, `isOpen` is checked first, because a late `goBack` could close
 * another page.
 */
import { ECheckInReqStatus, unknownOutcomeMessage } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { logChangeLocation } from '../../../analytics/events/locations';
import { getCheckInDate, useUserCheckIn } from '../../../hooks/rewards/useUserCheckIn';
import { usePageOpenCheck } from '../../../hooks/screen/usePageOpenCheck';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';
import {
  locationPermissionGranted,
  PermissionResult,
  requestLocationPermissions,
} from '../../../utils/permissions/permissions';
import { showCallFailure } from '../../../utils/texts/showCallFailure';

async function mayLocate() {
  return (await locationPermissionGranted()) || (await requestLocationPermissions()) === PermissionResult.Granted;
}

/** Checks the member in as soon as `CheckInModal` opens. */
export function useCheckInFlow() {
  const navigation = useNavigation();
  const isOpen = usePageOpenCheck();
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { checkInStatus, checkInMessage, storeId } = useAppSelector(select.user.checkInData);
  const chosenStoreId = useAppSelector(select.user.storeId);
  const { postCheckIn, isLoading, error } = useUserCheckIn();
  // Until the first check-in request has ended, `checkInStatus` still belongs to the previous check-in.
  const [hasAnswer, setHasAnswer] = useState(false);
  const [asksToChangeStore, setAsksToChangeStore] = useState(false);
  const [isChangingStore, setIsChangingStore] = useState(false);

  async function checkIn() {
    await postCheckIn({ checkInDate: getCheckInDate() });
    // This stays true during a retry, where `isLoading` alone brings back the progress state.
    setHasAnswer(true);
  }

  const start = useEventCallback(async () => {
    // An error while asking counts as a refusal, so the sheet closes with the alert instead of
    // staying in progress.
    const isAllowed = await mayLocate().catch(() => false);
    if (!isOpen()) return;
    if (isAllowed) return checkIn();
    showAlert(t('rewardsCheckin.locationRequired'), undefined, [{ text: t('common.ok') }]);
    navigation.goBack();
  });

  useEffect(() => {
    if (isLoggedIn) void start();
    else navigation.goBack();
  }, [isLoggedIn, start, navigation]);

  // If the modal closes early, the selected restaurant must not change any more.
  const storeCall = useRef<{ abort: () => void }>(undefined);
  useEffect(() => () => storeCall.current?.abort(), []);

  /** The request `getStoreDetailsById` also selects the restaurant. */
  async function changeStore() {
    if (!storeId) return navigation.goBack();
    // The ref blocks a second tap even before `isChangingStore` has rendered. It is never cleared,
    // because the sheet closes once the call has ended.
    if (storeCall.current) return;
    logChangeLocation(storeId);
    const call = dispatch(queryApi.endpoints.getStoreDetailsById.initiate({ locationId: storeId }, REFETCH_ONCE));
    // Stored before the wait, so the cleanup on unmount can abort the running request.
    storeCall.current = call;
    setIsChangingStore(true);
    const { error } = await call;
    if (!isOpen()) return;
    if (error) showCallFailure(error);
    navigation.goBack();
  }

  // The order matters. The question comes first, because `checkInStatus` is still a success behind
  // it. Loading comes before the status, because a retry would otherwise keep showing the earlier
  // failure.
  function stateOf() {
    if (asksToChangeStore) return 'changeLocation';
    if (isLoading || !hasAnswer) return 'inProgress';
    if (checkInStatus === ECheckInReqStatus.SUCCESS) return 'success';
    return unknownOutcomeMessage(error) ? 'unknown' : 'failure';
  }

  // `isSameStore` is false for a check-in at 2001 while 2003 is chosen. Without a `storeId`, the
  // chosen restaurant is compared with itself, so the result is true and no change is offered.
  return {
    state: stateOf(),
    message: checkInMessage,
    isSameStore: (storeId ?? chosenStoreId) === chosenStoreId,
    close: navigation.goBack,
    tryAgain: () => void checkIn(),
    askToChangeStore: () => setAsksToChangeStore(true),
    changeStore: () => void changeStore(),
    isChangingStore,
  } as const;
}
