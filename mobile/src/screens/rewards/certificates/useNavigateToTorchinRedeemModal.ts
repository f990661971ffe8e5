import { ETierCodes, type StoreState } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { EModalScreens } from '../../../config/navigation/routes';
import { select } from '../../../store/select/select';

/**
 * Returns a function that opens a modal to confirm the purchase of a certificate. If the content system has no texts
 * for the modal, it doesn't open. With `needsTier`, it only opens for members who have a tier. If the customer has
 * already left the page, `navigate` does nothing (see `useIgnoreCoveredPages`).
 */
export function useNavigateToTorchinRedeemModal({ needsTier }: { needsTier: boolean }) {
  const navigation = useNavigation();
  const { getState } = useStore<StoreState>();

  return (points?: number) => {
    const modal = select.redeemPointsModal.NKV_getRedeemPointsModal(getState())?.[0];
    const tier = select.user.NKV_currentTierInfo(getState()).code ?? ETierCodes.LEGACY;
    if (!modal || (needsTier && tier === ETierCodes.LEGACY)) return;
    navigation.navigate(EModalScreens.REDEEM_POINTS_MODAL, { modal, points });
  };
}
