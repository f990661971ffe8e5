import {
  ERewardsScreen,
  isAbortedOrSignedOut,
  isSameCertificateKind,
  type RewardCertificate,
  type StoreState,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { QueryStatus } from '@reduxjs/toolkit/query';
import { useStore } from 'react-redux';
import { logDisplayRewardError } from '../../../analytics/events/errors';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';
import { oneCallAtATime } from './oneCallAtATime';

const {
  getRewardsCatalog,
  getUserRewards,
  getUserRewardsLoyaltyProfile,
  purchaseCertificate,
  returnCertificateForRewards,
} = queryApi.endpoints;

type Certificate = Pick<Partial<RewardCertificate>, 'id' | 'code' | 'title' | 'certificateNumber'>;

/** `rewardsCatalogListeners` shows the errors. */
export function useCatalogCertificate(certificate: Certificate, rewardName?: string) {
  const { id, code = '', certificateNumber = '' } = certificate;
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();

  const loadRewardsAndBalance = () =>
    Promise.all([
      dispatch(getUserRewards.initiate(undefined, REFETCH_ONCE)),
      dispatch(getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH_ONCE)),
    ]);

  async function reloadRewardsAndBalance() {
    const wasRunning = [getUserRewards, getUserRewardsLoyaltyProfile].some(
      ({ select }) => select()(getState()).status === QueryStatus.pending,
    );
    // A running load can lack the purchase, and `REFETCH_ONCE` would reuse this load, so wait for its end.
    if (wasRunning) await loadRewardsAndBalance();
    const [rewards] = await loadRewardsAndBalance();
    if (rewards.error) logDisplayRewardError(rewards.error);
  }

  const countHeld = () =>
    select.user.yourRewardsCertificates(getState()).filter((held) => isSameCertificateKind(held, certificate)).length;

  function redeem(meta: ERewardsScreen, { logPress, onBought }: { logPress?: () => void; onBought?: () => void }) {
    void oneCallAtATime([id], async () => {
      logPress?.();
      const payload = { rewardCode: code, rewardName };
      const before = countHeld();
      const { error } = await dispatch(purchaseCertificate.initiate({ payload, meta }, { track: false }));
      if (isAbortedOrSignedOut(error)) return;
      // Refetch even after an error, because the points may have been spent on another device.
      const reloading = reloadRewardsAndBalance();
      if (!error) onBought?.();
      // Keep ignoring taps, because a double tap on "Redeem" could also press the refund button that replaces it.
      await reloading;
      // After a lost connection, a browser can repeat the purchase request and buy a second certificate.
      if (countHeld() > before + 1) showToast(t('rewards.redeemedTwice'), EToastTypes.ERROR);
    });
  }

  function refund(logPress?: () => void) {
    void oneCallAtATime([id, certificateNumber], async () => {
      logPress?.();
      const refund = { payload: { rewardCode: certificateNumber, rewardName }, meta: ERewardsScreen.DETAIL };
      const { error } = await dispatch(returnCertificateForRewards.initiate(refund, { track: false }));
      if (!error || isAbortedOrSignedOut(error)) return;
      // Refetch the rewards, because the certificate may have expired or been redeemed.
      await Promise.all([dispatch(getRewardsCatalog.initiate(undefined, REFETCH_ONCE)), reloadRewardsAndBalance()]);
    });
  }

  return { redeem, refund };
}
