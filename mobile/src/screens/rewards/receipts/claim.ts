/*
 * Starts a receipt claim, sends it and opens its result. useOpenReceiptClaim chooses between
 * scanning and typing by the camera permission. The chosen screen then calls useStartClaim, which
 * sends the claim through useClaimReceipt and moves on without waiting for the answer. The result
 * screen can find that answer through the fixed cache key in CLAIM_OPTIONS, so both sides must use
 * the same options.
 */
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

/** One screen sends the claim, and another shows its result. */
export const CLAIM_OPTIONS = { fixedCacheKey: EUserDataFixedCacheKey.CLAIM_NUMBER_DEFAULT };

/**
 * The first two keys must equal the values of their modal variants, because useOpenReceiptClaim
 * looks up the route by variant.
 */
export const CLAIM_ROUTES = {
  SCAN_QR_CODE: EModalScreens.REWARDS_SCAN_RECEIPT,
  CLAIM_NUMBER: EModalScreens.REWARDS_ENTER_CLAIM_NUMBER,
  RECEIPT_DETAILS: EModalScreens.REWARDS_ENTER_RECEIPT_DETAILS,
} as const;

export function useOpenReceiptClaim() {
  const navigation = useNavigation();

  async function open() {
    // A failed request counts as a refusal: it gives undefined, which leads to typing.
    const permission = await requestCameraPermission().catch(() => undefined);
    // The permission prompt can stay open for long. If the customer has left the page by then,
    // nothing is logged or opened.
    if (!navigation.isFocused()) return;
    const way = permission === PermissionResult.Granted ? SCAN_QR_CODE : CLAIM_NUMBER;
    logReceiptScanInitiation(way);
    navigation.navigate(CLAIM_ROUTES[way]);
  }

  return () => void open();
}

/** To also open the result, use `useStartClaim`. */
export function useClaimReceipt(modalVariant: EConfirmationModalVariant) {
  const dispatch = useAppDispatch();

  return async (claimNumber: string) => {
    const requestType = EReceiptClaimNumberRequestType[modalVariant];
    // The mutation's promise resolves with an error instead of rejecting, so the balance is
    // refetched after a failed claim, too.
    await dispatch(postReceiptClaimNumber.initiate({ claimNumber, requestType }, CLAIM_OPTIONS));
    // The response only has the earned points, not the balance.
    void dispatch(getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH_ONCE));
  };
}

export function useStartClaim(modalVariant: EConfirmationModalVariant) {
  const navigation = useNavigation();
  const claim = useClaimReceipt(modalVariant);

  return useWhileFocused((claimNumber: string, logClaim?: () => void) => {
    // Runs up to its first await at once, so the request is already under way when the result
    // screen opens.
    void claim(claimNumber);
    logClaim?.();
    // Replace the current screen, so that a second tap or scan can't send another claim.
    navigation.dispatch(
      StackActions.replace(EModalScreens.REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL, {
        modalVariant,
        claimNumber,
      }),
    );
  });
}
