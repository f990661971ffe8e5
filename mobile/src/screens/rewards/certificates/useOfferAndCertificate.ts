/*
 * Sends the request to activate an offer or return a certificate, then shows how it ended. Both
 * run inside `oneCallAtATime`, keyed by the offer id or the certificate number, so a second tap on
 * the same reward does nothing until the first call is over.
 */
import { isAbortedOrSignedOut } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { logActivateOfferError, logCancelRewardError } from '../../../analytics/events/errors';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { showCallFailure } from '../../../utils/texts/showCallFailure';
import { oneCallAtATime } from './oneCallAtATime';

const { endpoints } = queryApi;

/**
 * `logFailure` runs for a failure only, so each caller passes the event that belongs to its own
 * request.
 */
function showOutcome(error: unknown, success: string, logFailure: (error: unknown) => void) {
  if (!error) return showToast(success);
  logFailure(error);
  showCallFailure(error);
}

export function useOfferAndCertificate() {
  const dispatch = useAppDispatch();

  return {
    patchActivateOffer: (offer: { offerId: string; code?: string }, logPress: () => void) =>
      oneCallAtATime([offer.offerId], async () => {
        // Logged inside the guard, so an ignored tap leaves no press event.
        logPress();
        const { error } = await dispatch(endpoints.patchActivateOffer.initiate(offer, { track: false }));
        showOutcome(error, t('rewards.activateOfferSuccess'), logActivateOfferError);
      }),

    returnCertificate: (number: string, logPress: () => void) =>
      oneCallAtATime([number], async () => {
        logPress();
        const { error } = await dispatch(endpoints.returnCertificate.initiate(number, { track: false }));
        // The result appears before the refetch below, but the certificate stays busy until that
        // refetch has ended.
        showOutcome(error, t('rewards.refundPendingMessage'), logCancelRewardError);
        // Refetch the rewards, because the certificate may have expired or been redeemed in the restaurant.
        if (error && !isAbortedOrSignedOut(error))
          await dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE));
      }),
  };
}
