// The gate stands in the core, whose own listeners report to the feedback service.
export { CONSENT_KEY, type ConsentRecord, getConsent, KETCH_OPTIONS, readConsent, withConsent } from '@corvane/core';
