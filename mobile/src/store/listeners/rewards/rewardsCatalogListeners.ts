import { type ListenerRegistrar, matchFailed, unknownOutcomeMessage } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { logActivateRewardError } from '../../../analytics/events/errors';
import { logRewardRedeem, logRewardRefund } from '../../../analytics/events/rewards';
import { t } from '../../../locales/t';
import { showCallFailure } from '../../../utils/texts/showCallFailure';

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
      showCallFailure(error, unknownOutcomeMessage(error) ?? t('rewards.genericCustomerError'));
    },
  });
};

const addRewardsCatalogListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.purchaseCertificate.matchFulfilled,
    // No toast: the rewards screen shows the result of the purchase.
    effect({ meta }) {
      const { payload: certificate, meta: screen } = meta.arg.originalArgs;
      logRewardRedeem(certificate.rewardName, screen);
    },
  });
  startListening({
    matcher: matchFailed(endpoints.purchaseCertificate),
    effect({ payload: error }) {
      logActivateRewardError(error);
      showCallFailure(error);
    },
  });
};

export const rewardsCatalogListeners = [addReturnCertificateForRewardsListener, addRewardsCatalogListener];
