import { EConfirmationModalVariant, EReceiptClaimNumberRequestType, EUserDataFixedCacheKey } from '@corvane/core';
import { useWhileFocused } from '@corvane/ui-kit';
import { StackActions, useNavigation } from '@react-navigation/native';
import { logReceiptScanInitiation } from '../../../analytics/events/receipts';
import { EModalScreens } from '../../../config/navigation/routes';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { PermissionResult, requestCameraPermission } from '../../../utils/permissions/permissions';

const { getUserRewardsLoyaltyProfile, postReceiptClaimNumber } = queryApi.endpoints;
const { CLAIM_NUMBER, SCAN_QR_CODE } = EConfirmationModalVariant;

/** The screen that starts a claim closes at once; the outcome modal finds the call under this key. */
export const SHARED_CLAIM = { fixedCacheKey: EUserDataFixedCacheKey.CLAIM_NUMBER_DEFAULT };

/** The screen for each way to claim a receipt. */
export const CLAIM_ROUTES = {
  SCAN_QR_CODE: EModalScreens.REWARDS_SCAN_RECEIPT,
  CLAIM_NUMBER: EModalScreens.REWARDS_ENTER_CLAIM_NUMBER,
  RECEIPT_DETAILS: EModalScreens.REWARDS_ENTER_RECEIPT_DETAILS,
} as const;

/** The press of "Missing Points?": it opens the scanner, or the form when the camera may not be used. */
export function useMissingPoints() {
  const navigation = useNavigation();

  async function open() {
    const permission = await requestCameraPermission().catch(() => undefined);
    if (!navigation.isFocused()) return;
    const way = permission === PermissionResult.Granted ? SCAN_QR_CODE : CLAIM_NUMBER;
    logReceiptScanInitiation(way);
    navigation.navigate(CLAIM_ROUTES[way]);
  }

  return () => void open();
}

/** Gives the function that sends a claim. */
export function useClaim(modalVariant: EConfirmationModalVariant) {
  const dispatch = useAppDispatch();

  return async (claimNumber: string) => {
    const requestType = EReceiptClaimNumberRequestType[modalVariant];
    await dispatch(postReceiptClaimNumber.initiate({ claimNumber, requestType }, SHARED_CLAIM));
    // The answer names the points that were earned, but not the new balance.
    void dispatch(getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH_ONCE));
  };
}

/** Sends a claim and puts the outcome modal in this screen's place, so a screen claims once at most. */
export function useStartClaim(modalVariant: EConfirmationModalVariant) {
  const navigation = useNavigation();
  const claim = useClaim(modalVariant);

  return useWhileFocused((claimNumber: string, logClaim?: () => void) => {
    void claim(claimNumber);
    logClaim?.();
    navigation.dispatch(
      StackActions.replace(EModalScreens.REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL, {
        modalVariant,
        claimNumber,
      }),
    );
  });
}
