// The gate stands in the core, whose own listeners report to the feedback service.
export {
  CONSENT_KEY,
  type ConsentPurpose,
  type ConsentRecord,
  getConsent,
  hasAnsweredConsent,
  KETCH_OPTIONS,
  withConsent,
} from '@corvane/core';
