import { type ConsentRecord, ignoreErrors, KETCH_OPTIONS, LogLevel, logger, saveConsent } from '@corvane/core';
import { sessionReplay } from '@corvane/platform';
import { logAnalyticsEvent } from '../../analytics/logAnalyticsEvent';

const OPTIONAL_PURPOSES = [
  KETCH_OPTIONS.ANALYTICS,
  KETCH_OPTIONS.BEHAVIORAL_ADVERTISING,
  KETCH_OPTIONS.PERSONALIZATION,
];

/** For analytics. `undefined` if the customer accepted only some purposes, such as advertising. */
function getEngagementName(purposes: NonNullable<ConsentRecord['purposes']>): string | undefined {
  const granted = OPTIONAL_PURPOSES.filter((purpose) => purposes[purpose]);
  if (granted.length === OPTIONAL_PURPOSES.length) return 'Accept All';
  return granted.length === 0 ? 'Reject Non-Essential' : undefined;
}

/** Applies the answers to the session recording. Other services check the saved answers. */
export async function applyConsentUpdate(update: ConsentRecord): Promise<void> {
  const { purposes } = update;
  // A refusal must stop the session recording even if it can't be saved.
  if (purposes)
    void ignoreErrors(purposes[KETCH_OPTIONS.ANALYTICS] === true ? sessionReplay.resume : sessionReplay.stop);

  try {
    await saveConsent(update);
  } catch (error) {
    void logger({ level: LogLevel.ERROR, eventName: 'consent_write_failure', params: { error } });
    return;
  }

  const engagement = purposes && getEngagementName(purposes);
  if (engagement) logAnalyticsEvent('cookie_banner', { cookie_banner_engagement: engagement });
}
