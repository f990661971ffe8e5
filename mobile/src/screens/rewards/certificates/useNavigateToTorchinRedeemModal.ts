import { ETierCodes, type StoreState } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { EModalScreens } from '../../../config/navigation/routes';
import { select } from '../../../store/select/select';

/**
 * Returns a function to call after a certificate was bought. It opens a modal that confirms the purchase, if the
 * content system has the modal's texts. With `needsTier`, members of the legacy tier don't get the modal. If the
 * customer has gone to another page, `navigate` does nothing (`useIgnoreCoveredPages`).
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
