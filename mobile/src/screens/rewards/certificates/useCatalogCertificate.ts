import { ERewardsScreen, type RewardCertificate, unknownOutcomeMessage } from '@corvane/core';
import { logDisplayRewardError } from '../../../analytics/events/errors';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { AFRESH } from '../../../store/listeners/afresh';
import { oneCallAtATime } from './oneCallAtATime';

const { getUserRewards, getUserRewardsLoyaltyProfile, purchaseCertificate, returnCertificateForRewards } =
  queryApi.endpoints;

type Certificate = Pick<Partial<RewardCertificate>, 'id' | 'code' | 'certificateNumber'>;

/** Buys and refunds a certificate of the catalog. Listeners show the toasts and report the outcomes, under `rewardName`. */
export function useCatalogCertificate({ id, code = '', certificateNumber = '' }: Certificate, rewardName?: string) {
  const dispatch = useAppDispatch();

  async function reloadRewardsAndBalance() {
    const [rewards] = await Promise.all([
      dispatch(getUserRewards.initiate(undefined, AFRESH)),
      dispatch(getUserRewardsLoyaltyProfile.initiate(undefined, AFRESH)),
    ]);
    if (rewards.error) logDisplayRewardError(rewards.error);
  }

  function redeem(meta: ERewardsScreen, { logPress, onBought }: { logPress?: () => void; onBought?: () => void }) {
    void oneCallAtATime([id], async () => {
      logPress?.();
      const payload = { rewardCode: code, rewardName };
      const { error } = await dispatch(purchaseCertificate.initiate({ payload, meta }, { track: false }));
      if (error && !unknownOutcomeMessage(error)) return;
      const reloading = reloadRewardsAndBalance();
      if (!error) onBought?.();
      // The link now reads "Refund points". It stays locked a little longer, against the second half of a double tap.
      await reloading;
    });
  }

  function refund(logPress?: () => void) {
    void oneCallAtATime([id, certificateNumber], () => {
      logPress?.();
      const payload = { rewardCode: certificateNumber, rewardName };
      return dispatch(returnCertificateForRewards.initiate({ payload, meta: ERewardsScreen.DETAIL }, { track: false }));
    });
  }

  return { redeem, refund };
}
