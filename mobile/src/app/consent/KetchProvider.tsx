import { ignoreErrors, setAsksForConsent } from '@corvane/core';
import { analytics, consentService, os } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { type ReactNode, useEffect, useState } from 'react';
import { KETCH_CONSENT_FLAG } from '../../analytics/experiments/flags';
import { useExperimentDecision, useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { applyConsentUpdate } from './applyConsentUpdate';

const START_DELAY_MS = 100;
const IDENTITY_NAME = `${os}_id`;

const codes = byBrand(
  {
    [BRAND_IDS.Mervos]: { organizationCode: 'mervos', propertyCode: `mervos_${os}` },
    [BRAND_IDS.ZAQ]: { organizationCode: 'zaquintar', propertyCode: `zaq_${os}` },
    [BRAND_IDS.Nobix]: { organizationCode: 'nobix', propertyCode: `nobix_${os}` },
  },
  { organizationCode: '', propertyCode: '' },
);

/** True if the app knows whether to use the consent service. */
function useAreFlagsKnown(): boolean {
  const hasConfiguration = !!useAppSelector(select.remoteConfig.loadedAt);
  const hasFlags = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  const { isReady } = useExperimentDecision(KETCH_CONSENT_FLAG.flagKey);
  return hasFlags ? isReady : hasConfiguration;
}

/** If the flag for the consent service is turned off later, the service keeps running. */
export function KetchProvider({ children }: { children: ReactNode }) {
  const isWanted = useOptimizelyDecision(KETCH_CONSENT_FLAG);
  const [isOn, setIsOn] = useState(false);
  const [isAsking, setIsAsking] = useState<boolean>();
  const [identities, setIdentities] = useState<Record<string, string>>({});
  const areFlagsKnown = useAreFlagsKnown();

  useEffect(() => {
    if (areFlagsKnown) setAsksForConsent(isWanted || isOn ? isAsking : false);
  }, [areFlagsKnown, isWanted, isOn, isAsking]);

  useEffect(() => {
    void ignoreErrors(async () => {
      const id = await analytics.getAppInstanceId();
      if (id) setIdentities({ [IDENTITY_NAME]: id });
    });
  }, []);

  useEffect(() => {
    if (isWanted) setTimeout(() => setIsOn(true), START_DELAY_MS);
  }, [isWanted]);

  const start = useEventCallback(() => consentService.start({ ...codes, identities }));
  useEffect(() => {
    if (!isOn) return;
    const release = consentService.onUpdate(applyConsentUpdate);
    void ignoreErrors(async () => setIsAsking(await start()));
    return release;
  }, [isOn, start]);

  useEffect(() => {
    if (isOn) void ignoreErrors(() => consentService.setIdentities(identities));
  }, [isOn, identities]);

  return children;
}
