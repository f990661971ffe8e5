import {
  LOG_ERROR_BRANDED_EVENT_TYPE,
  LOG_ERROR_EVENT_NAME,
  LogLevel,
  logger,
  quietly,
  resetDeliveryAddress,
  type StoreState,
  useResetSelectedStore,
} from '@corvane/core';
import { crashReports } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { BuildConfig } from '../../config/BuildConfig';
import { useHasNoDishInBag } from '../../hooks/bag/useHasNoDishInBag';
import { useGlobalMenuData } from '../../hooks/menu/useGlobalMenuData';
import { NO_SESSION, type ShoppingSession, sessionStartingNow } from '../../hooks/session/useSession';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { announceSessionEnd } from './announceSessionEnd';
import { hasExpired, parseSession } from './sessionRules';

async function reportFailedCheck(thrown: unknown) {
  const error = thrown instanceof Error ? thrown : new Error(String(thrown));
  await logger({
    level: LogLevel.ERROR,
    eventType: LOG_ERROR_BRANDED_EVENT_TYPE(BuildConfig.BRAND_ID),
    eventName: LOG_ERROR_EVENT_NAME,
    params: { error },
  });
  await logger({ level: LogLevel.ERROR, eventType: 'session_validity_check_failure', eventName: String(error) });
  await quietly(() => {
    crashReports.log(`Session validity check failed: ${error.name} - ${error.message}`);
    crashReports.recordError(error);
  });
}

type SessionCheck = {
  readStored: () => Promise<string | null>;
  writeStored: (text: string) => Promise<void>;
  /** Shows the stored session to the app. */
  reloadSession: () => void;
  /** In seconds. */
  interval: string;
  isClearingOn: boolean;
  isIntervalValid: boolean;
};

/** Gives the expiry check, which never fails, and runs it as soon as the flag and the interval allow. */
export function useCheckSessionValidity({
  readStored,
  writeStored,
  reloadSession,
  interval,
  isClearingOn,
  isIntervalValid,
}: SessionCheck): () => Promise<void> {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const resetSelectedStore = useResetSelectedStore();
  const hasStore = useAppSelector(select.user.addressLine1) !== '';
  const isBagEmpty = useHasNoDishInBag();
  const { fetchGlobalMenuData } = useGlobalMenuData();

  const save = (session: ShoppingSession) => writeStored(JSON.stringify(session));

  async function endSession() {
    announceSessionEnd({ isBagEmpty });
    resetSelectedStore();
    dispatch(slices.bag.actions.clearBag());
    dispatch(resetDeliveryAddress());
    dispatch(slices.checkout.actions.setSelectedOptionForDelivery(''));
    await save(NO_SESSION);
    reloadSession();
    await fetchGlobalMenuData();
  }

  async function check() {
    // An order that is being paid needs its bag and its restaurant. Its end also ends the session.
    if (!isIntervalValid || select.order.isBeingPaid(getState())) return;
    const stored = await readStored();
    if (!stored) return hasStore ? save(sessionStartingNow()) : undefined;

    const { sessionStartTime } = parseSession(stored);
    if (!sessionStartTime) return;
    if (hasExpired(sessionStartTime, interval, Date.now())) return endSession();
    await save(sessionStartingNow());
    reloadSession();
  }

  const checkSessionValidity = useEventCallback(() => check().catch(reportFailedCheck));

  const hasChecked = useRef(false);
  useEffect(() => {
    if (hasChecked.current || !isClearingOn || !isIntervalValid) return;
    hasChecked.current = true;
    void checkSessionValidity();
  }, [isClearingOn, isIntervalValid, checkSessionValidity]);

  return checkSessionValidity;
}
