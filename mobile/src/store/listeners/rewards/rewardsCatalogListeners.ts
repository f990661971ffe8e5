import { type ListenerRegistrar, mapToErrorMessage, unknownOutcomeMessage } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { logActivateRewardError } from '../../../analytics/events/errors';
import { logRewardRedeem, logRewardRefund } from '../../../analytics/events/rewards';
import { t } from '../../../locales/t';
import type { Fulfilled, Rejected } from '../callActions';

function createReturnCertificateForRewardsEffect({ meta }: Fulfilled<'returnCertificateForRewards'>) {
  const { payload: certificate, meta: screen } = meta.arg.originalArgs;
  showToast(t('rewards.refundPendingMessage'));
  logRewardRefund(certificate.rewardName, screen);
}

function createReturnCertificateForRewardsRejectEffect({ payload: error }: Rejected<'returnCertificateForRewards'>) {
  showToast(unknownOutcomeMessage(error) ?? t('rewards.genericCustomerError'), EToastTypes.ERROR);
}

/** No toast: the rewards screens confirm a purchase themselves. */
function createPurchaseCertificateEffect({ meta }: Fulfilled<'purchaseCertificate'>) {
  const { payload: certificate, meta: screen } = meta.arg.originalArgs;
  logRewardRedeem(certificate.rewardName, screen);
}

function createPurchaseCertificateRejectEffect({ payload: error }: Rejected<'purchaseCertificate'>) {
  logActivateRewardError(error);
  showToast(mapToErrorMessage(error), EToastTypes.ERROR);
}

const addReturnCertificateForRewardsListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { matchFulfilled, matchRejected } = endpoints.returnCertificateForRewards;
  startListening({ matcher: matchFulfilled, effect: createReturnCertificateForRewardsEffect });
  startListening({ matcher: matchRejected, effect: createReturnCertificateForRewardsRejectEffect });
};

const addRewardsCatalogListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { matchFulfilled, matchRejected } = endpoints.purchaseCertificate;
  startListening({ matcher: matchFulfilled, effect: createPurchaseCertificateEffect });
  startListening({ matcher: matchRejected, effect: createPurchaseCertificateRejectEffect });
};

export const rewardsCatalogListeners = [addReturnCertificateForRewardsListener, addRewardsCatalogListener];
