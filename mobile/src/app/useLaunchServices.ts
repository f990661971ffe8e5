/*
 * Starts the services that the app needs from launch and keeps some of them in step with the
 * store. Fraud detection, payments and feedback start once per mount, while the customer ID for
 * monitoring and the setting for presses are passed on again whenever they change. The launch is
 * also logged with the selected restaurant, if there is one.
 */
import type { StoreState } from '@corvane/core';
import { acceptEveryPress, appState } from '@corvane/platform';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { initPayment } from '../../libs/corvane-native-payments';
import { Environment, kountBridge } from '../../libs/fraud-session';
import { logLocationEngagement } from '../analytics/events/locations';
import { setCustomerIdInMonitoringService } from '../analytics/monitoring';
import { startFeedback } from '../analytics/startFeedback';
import { ELocationEvent } from '../analytics/vocabulary/parameterValues';
import { BuildConfig, isProduction } from '../config/BuildConfig';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { EPaymentGateway } from '../config/payment/paymentTypes';
import { useAppSelector } from '../store/hooks';
import { select } from '../store/select/select';

const FREEDOMPAY = { merchantName: BuildConfig.BRAND_ID, gateway: EPaymentGateway.FREEDOMPAY };

/**
 * The last argument is for a brand without an entry: `initPayment` then gets neither a merchant
 * name nor a gateway.
 */
const walletGateway = byBrand<{ merchantName?: string; gateway?: EPaymentGateway }>(
  {
    [BRAND_IDS.Mervos]: FREEDOMPAY,
    [BRAND_IDS.ZAQ]: FREEDOMPAY,
    [BRAND_IDS.Nobix]: { merchantName: EPaymentGateway.FISERV, gateway: EPaymentGateway.FISERV },
  },
  {},
);

function startPaymentServices() {
  // Production and test must match in both calls, so both derive from `isProduction`.
  kountBridge.initializeKount(
    Number(BuildConfig.KOUNT_MERCHANT_ID),
    isProduction ? Environment.prod : Environment.test,
  );
  initPayment({
    nonProdEnv: !isProduction,
    appleMerchantId: BuildConfig.APPLE_MERCHANT_ID,
    googleGatewayMerchantId: BuildConfig.GOOGLE_GATEWAY_MERCHANT_ID,
    ...walletGateway,
  });
}

export function useLaunchServices(): void {
  const appStore = useStore<StoreState>();
  const customerId = useAppSelector(select.user.customerId);
  const isEveryPressAccepted = useAppSelector(select.remoteConfig.acceptEveryPress);

  useEffect(() => setCustomerIdInMonitoringService(customerId), [customerId]);

  useEffect(() => acceptEveryPress(isEveryPressAccepted), [isEveryPressAccepted]);

  useEffect(startFeedback, []);

  useEffect(() => {
    startPaymentServices();

    // Reads the state once instead of subscribing. With a selector, choosing another restaurant
    // later would run this effect again, restarting the payment services and logging another app
    // start.
    const store = select.user.store(appStore.getState());
    // The system can also launch an app in the background, which shouldn't count as a visit.
    if (store && appState.current() === 'active')
      logLocationEngagement(ELocationEvent.LOCATION_SELECTED_APP_START, store.displayName, store.storeId);
  }, [appStore]);
}
