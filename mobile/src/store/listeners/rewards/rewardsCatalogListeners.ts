import { type ListenerRegistrar, mapToErrorMessage, matchFailed, unknownOutcomeMessage } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { logActivateRewardError } from '../../../analytics/events/errors';
import { logRewardRedeem, logRewardRefund } from '../../../analytics/events/rewards';
import { t } from '../../../locales/t';

const addReturnCertificateForRewardsListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.returnCertificateForRewards.matchFulfilled,
    effect({ meta }) {
      const { payload: certificate, meta: screen } = meta.arg.originalArgs;
      showToast(t('rewards.refundPendingMessage'));
      logRewardRefund(certificate.rewardName, screen);
    },
  });
  startListening({
    matcher: matchFailed(endpoints.returnCertificateForRewards),
    effect({ payload: error }) {
      showToast(unknownOutcomeMessage(error) ?? t('rewards.genericCustomerError'), EToastTypes.ERROR);
    },
  });
};

const addRewardsCatalogListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.purchaseCertificate.matchFulfilled,
    // No toast: the rewards screens confirm a purchase themselves.
    effect({ meta }) {
      const { payload: certificate, meta: screen } = meta.arg.originalArgs;
      logRewardRedeem(certificate.rewardName, screen);
    },
  });
  startListening({
    matcher: matchFailed(endpoints.purchaseCertificate),
    effect({ payload: error }) {
      logActivateRewardError(error);
      showToast(mapToErrorMessage(error), EToastTypes.ERROR);
    },
  });
};

export const rewardsCatalogListeners = [addReturnCertificateForRewardsListener, addRewardsCatalogListener];
