import { os } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { DEFAULT_SOFT_NOTIFICATION_JSON } from '../../analytics/experiments/flagDefaults';
import { SOFT_NOTIFICATION_FLAG } from '../../analytics/experiments/flags';
import { useExperimentDecision, useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { createEventLogger } from '../../analytics/logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../../analytics/vocabulary/eventNames';
import { EAppUpdateModalEvent, EModalEvent } from '../../analytics/vocabulary/modalValues';
import { APP_STORE_URLS } from '../../config/storePages';
import { t } from '../../locales/t';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { openLink } from '../../utils/navigation/openLink';
import { compareVersion } from './compareVersion';

const logUpdateModal = createEventLogger(ANALYTICS_EVENTS.MODAL, {
  modal_name: EAppUpdateModalEvent.APP_UPDATE,
  modal_type: EModalEvent.INFORMATION,
});

export function useAppUpdatePrompt() {
  const dispatch = useAppDispatch();
  const areExperimentsOn = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  const { decision } = useExperimentDecision(SOFT_NOTIFICATION_FLAG.flagKey);
  const { updatePromptText, updateRedirectionURLs } = useOptimizelyDecision(SOFT_NOTIFICATION_FLAG);
  const [shouldPromptUpdate, setShouldPromptUpdate] = useState(false);

  useEffect(() => {
    if (shouldPromptUpdate) logUpdateModal({ modal_interaction: EModalEvent.IMPRESSION });
  }, [shouldPromptUpdate]);

  function checkVersion() {
    if (areExperimentsOn && decision?.enabled)
      setShouldPromptUpdate(compareVersion(decision.variables.minimumAppVersion));
  }

  async function handleUpdatePress() {
    const url = updateRedirectionURLs?.[os] || APP_STORE_URLS[os];
    if (!(await openLink(url))) return;
    logUpdateModal({ modal_interaction: EModalEvent.CTA_CLICK, link_text: t('appUpdateBanner.update') });
  }

  function handleDismissUpdatePrompt() {
    setShouldPromptUpdate(false);
    dispatch(slices.appUpdateBannerSlice.actions.dismissUpdateBanner());
  }

  return {
    shouldPromptUpdate,
    appUpdateBannerText: updatePromptText ?? DEFAULT_SOFT_NOTIFICATION_JSON.updatePromptText,
    checkVersion,
    handleUpdatePress,
    handleDismissUpdatePrompt,
  };
}
