import { ETierCodes, type StoreState } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { EModalScreens } from '../../../config/navigation/routes';
import { select } from '../../../store/select/select';

/**
 * Returns a function that opens `RedeemPointsModal`, which confirms that the customer has bought a reward with points
 * of Torchin' Rewards (ZAQ's points program). With `needsTier`, the modal only opens for members with a tier.
 */
export function useNavigateToTorchinRedeemModal({ needsTier }: { needsTier: boolean }) {
  const navigation = useNavigation();
  const { getState } = useStore<StoreState>();

  return (points?: number) => {
    const modal = select.redeemPointsModal.NKV_getRedeemPointsModal(getState())?.[0];
    const tier = select.user.NKV_currentTierInfo(getState()).code ?? ETierCodes.LEGACY;
    const hasTier = tier !== ETierCodes.LEGACY;
    if (!modal || (needsTier && !hasTier)) return;
    // If the customer has already gone to another page, the modal stays closed. `useIgnoreCoveredPages` ignores this
    // call then.
    navigation.navigate(EModalScreens.REDEEM_POINTS_MODAL, { modal, points });
  };
}
