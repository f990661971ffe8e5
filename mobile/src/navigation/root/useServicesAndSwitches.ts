/*
 * Starts the analytics, marketing and partner services from one root hook, and copies two checkout
 * flags into the Redux store. Each part has its own effect, so a changed flag reruns the effect
 * that depends on it and not the others that list their dependencies.
 */
import { deviceInfo } from '@corvane/platform';
import { useEffect } from 'react';
import { isMParticleEnabled } from '../../analytics/customerData/customerDataGate';
import { getAppInstanceId } from '../../analytics/customerData/identityEvents';
import { useIdentifyAfterConsent } from '../../analytics/customerData/useIdentifyAfterConsent';
import {
  BRAND_WITH_DELIVERY_ENABLED,
  BRAND_WITH_PICKUP_TIMESLOTS_ENABLED,
  ROKT_CONFIGURATION_FLAG_KEY,
} from '../../analytics/experiments/flags';
import { useExperimentDecision, useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useMoengage, useMoengageCards } from '../../analytics/marketing/useMoengage';
import { useRadar } from '../../analytics/marketing/useRadar';
import { roktInitialize } from '../../analytics/rokt/roktPlacements';
import { initializeQuantumMetric } from '../../analytics/sessionReplay';
import { useIdentifyCustomer } from '../../analytics/useIdentifyCustomer';
import { BuildConfig, isSwitchOn } from '../../config/BuildConfig';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Evaluated once, when the module loads. These settings apply when the flag has loaded but is off.
 */
const BUILD_OFFER_SETTINGS = {
  rokt_enabled: isSwitchOn('ROKT_ENABLED'),
  rokt_sandbox: isSwitchOn('ROKT_SANDBOX'),
  rokt_tag_id: BuildConfig.ROKT_TAG_ID,
  rokt_view_name: BuildConfig.ROKT_VIEW_NAME,
};

function useCheckoutSwitches() {
  const dispatch = useAppDispatch();
  const hasDelivery = useOptimizelyDecision(BRAND_WITH_DELIVERY_ENABLED);
  const hasPickupTimeSlots = useOptimizelyDecision(BRAND_WITH_PICKUP_TIMESLOTS_ENABLED);

  // This also runs on mount, so the store gets both values even if neither flag ever changes. When
  // one flag changes, both are sent again, which leaves the other as it was.
  useEffect(() => {
    dispatch(slices.checkout.actions.setDeliveryEnabled(hasDelivery));
    dispatch(slices.checkout.actions.setPickupTimeslotsEnabled(hasPickupTimeSlots));
  }, [dispatch, hasDelivery, hasPickupTimeSlots]);
}

function usePartnerOffers() {
  const { decision, isReady } = useExperimentDecision(ROKT_CONFIGURATION_FLAG_KEY);

  useEffect(() => {
    // Before this flag has loaded, `decision` is `undefined`, or its `reasons` say why the flag isn't available.
    if (!decision || decision.reasons.length > 0) return;
    // A flag that is off doesn't prevent the call below; it selects the build's settings, whose
    // `rokt_enabled` may be true or false. A flag that is on replaces them as a whole, so a
    // variable that it lacks isn't filled in from the build.
    const settings = decision.enabled ? decision.variables : BUILD_OFFER_SETTINGS;
    roktInitialize(settings, deviceInfo.version());
  }, [decision, isReady]);
}

/** Runs after each render, because the customer or their consent may have changed. */
function useSendInstanceIdToMParticle() {
  useEffect(() => {
    if (isMParticleEnabled) void getAppInstanceId();
  });
}

/** "Switches" are feature flags. Most services wait for the customer's consent. */
export function useServicesAndSwitches(): void {
  const isReplayOn = useAppSelector(select.remoteConfig.showQuantumMetric);

  useCheckoutSwitches();

  useEffect(() => {
    // React takes the returned value as the effect's cleanup, so it must be a function or nothing.
    if (isReplayOn) return initializeQuantumMetric();
  }, [isReplayOn]);

  usePartnerOffers();
  // This must come before `useIdentifyCustomer`, which needs the result.
  const isGeofencing = useRadar();
  useIdentifyCustomer({ isGeofencing });
  useMoengage();
  useMoengageCards();
  useIdentifyAfterConsent();
  useSendInstanceIdToMParticle();
}
