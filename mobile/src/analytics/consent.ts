// The gate stands in the core, whose own listeners report to the feedback service.
export {
  type ConsentPurpose,
  type ConsentRecord,
  followConsent,
  getConsent,
  KETCH_OPTIONS,
  saveConsent,
  setIsConsentAsked,
  startWithConsent,
  withConsent,
} from '@corvane/core';
