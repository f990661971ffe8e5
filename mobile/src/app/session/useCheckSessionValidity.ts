import {
  ASAP,
  checkoutClearInputs,
  ignoreErrors,
  LOG_ERROR_BRANDED_EVENT_TYPE,
  LOG_ERROR_EVENT_NAME,
  LogLevel,
  logger,
  resetDeliveryAddress,
  type StoreState,
  setFulfillmentTimeAction,
  useResetSelectedStore,
} from '@corvane/core';
import { crashReports } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { BuildConfig } from '../../config/BuildConfig';
import { closePage } from '../../config/navigation/navigationRef';
import { useHasNoDishInBag } from '../../hooks/bag/useHasNoDishInBag';
import { useGlobalMenuData } from '../../hooks/menu/useGlobalMenuData';
import { createSession, NO_SESSION } from '../../hooks/session/useSession';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { cancelReorder } from '../../utils/stores/openLocations';
import { announceSessionEnd } from './announceSessionEnd';
import { hasSessionExpired, isNumberOfSeconds } from './sessionRules';
import { readStoredSession, writeStoredSession } from './storedSession';

async function reportFailedCheck(thrown: unknown) {
  const error = thrown instanceof Error ? thrown : new Error(String(thrown));
  await logger({
    level: LogLevel.ERROR,
    eventType: LOG_ERROR_BRANDED_EVENT_TYPE(BuildConfig.BACK_END_BRAND_ID),
    eventName: LOG_ERROR_EVENT_NAME,
    params: { error },
  });
  await logger({ level: LogLevel.ERROR, eventType: 'session_validity_check_failure', eventName: String(error) });
  await ignoreErrors(() => {
    crashReports.log(`Session validity check failed: ${error.name} - ${error.message}`);
    crashReports.recordError(error);
  });
}

/** Only call the returned function when the customer opens the app or returns to it, because it can empty the bag. */
export function useCheckSessionValidity(onEnd: () => void): () => Promise<void> {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const resetSelectedStore = useResetSelectedStore();
  const isBagEmpty = useHasNoDishInBag();
  const { fetchGlobalMenuData } = useGlobalMenuData();

  async function endSession(interval: string, hadReorder: boolean) {
    announceSessionEnd({ isBagEmpty: isBagEmpty && !hadReorder });
    resetSelectedStore();
    dispatch(slices.bag.actions.clearBag());
    dispatch(resetDeliveryAddress());
    dispatch(checkoutClearInputs());
    dispatch(setFulfillmentTimeAction(ASAP, { shouldSkipTimeValidation: true }));
    onEnd();
    void fetchGlobalMenuData();
    await writeStoredSession({ ...NO_SESSION, interval });
  }

  async function check() {
    // Keep the bag during a payment, because the order still needs it.
    if (select.order.isBeingPaid(getState())) return;
    const { sessionStartTime, isSessionValid, interval } = await readStoredSession();
    if (!sessionStartTime || !isNumberOfSeconds(interval)) return;
    if (!hasSessionExpired(sessionStartTime, interval, Date.now()))
      return writeStoredSession({ ...createSession(), isSessionValid, interval });

    // Deep links save promo codes without a shopping session, so don't check `isSessionValid` first.
    if (select.bag.deferredPromoCode(getState()).code) {
      dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({}));
      // Close the sign-in modal, which may promise to apply the code that was just cancelled.
      closePage('AUTH_MODAL');
    }
    // A reorder that waits for the choice of a restaurant needs no session, so don't check `isSessionValid` first.
    const hadReorder = cancelReorder();
    if (isSessionValid || hadReorder) await endSession(interval, hadReorder);
  }

  // Never reject, because deep links wait for this check before they open a page.
  return useEventCallback(() => check().catch(reportFailedCheck));
}
