import { ETierCodes, type StoreState } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { EModalScreens } from '../../../config/navigation/routes';
import { select } from '../../../store/select/select';

/**
 * Returns a function that tells members of Torchin' Rewards (ZAQ's points program) that they have redeemed points for a
 * reward. With `needsTier`, members without a tier see no message.
 */
export function useNavigateToTorchinRedeemModal({ needsTier }: { needsTier: boolean }) {
  const navigation = useNavigation();
  const { getState } = useStore<StoreState>();

  return (points?: number) => {
    const modal = select.redeemPointsModal.NKV_getRedeemPointsModal(getState())?.[0];
    const tier = select.user.NKV_currentTierInfo(getState()).code ?? ETierCodes.LEGACY;
    const hasTier = tier !== ETierCodes.LEGACY;
    if (!modal || (needsTier && !hasTier)) return;
    // By the time the reward is bought, the customer may have left the page. The navigator then ignores this call (see
    // `useIgnoreCoveredPages`).
    navigation.navigate(EModalScreens.REDEEM_POINTS_MODAL, { modal, points });
  };
}
