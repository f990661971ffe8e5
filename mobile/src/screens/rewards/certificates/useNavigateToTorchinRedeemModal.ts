import { ETierCodes, type StoreState } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { EModalScreens } from '../../../config/navigation/routes';
import { select } from '../../../store/select/select';

/** With `needsTier`, the modal only opens for members with a tier. */
export function useNavigateToTorchinRedeemModal({ needsTier }: { needsTier: boolean }) {
  const navigation = useNavigation();
  const { getState } = useStore<StoreState>();

  return (points?: number) => {
    const modal = select.redeemPointsModal.NKV_getRedeemPointsModal(getState())?.[0];
    const tier = select.user.NKV_currentTierInfo(getState()).code ?? ETierCodes.LEGACY;
    const hasTier = tier !== ETierCodes.LEGACY;
    if (!modal || (needsTier && !hasTier)) return;
    // If the customer has already gone to another page, `useIgnoreCoveredPages` ignores this call.
    navigation.navigate(EModalScreens.REDEEM_POINTS_MODAL, { modal, points });
  };
}
