import {
  EFreedompayPaymentType,
  ENativePaymentFiServFixedCacheKey,
  ENativePaymentFixedCacheKey,
  EPaymentType,
  failedWithoutResponse,
  fieldAt,
  isAbortedOrSignedOut,
  type TallyResponse,
  type WalletPaymentData,
} from '@corvane/core';
import { os } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../../config/brand';
import { FISERV_IFRAME_ENABLED } from '../../../../config/features/payment';
import { t } from '../../../../locales/t';
import { queryApi } from '../../../../store/appStore';
import type { useAppDispatch } from '../../../../store/hooks';
import { unsentOrderText } from '../../../../utils/orders/unknownOrderText';
import { offerToOrderAsGuest } from './offerToOrderAsGuest';

export const PHONE_WALLET =
  os === 'ios'
    ? { name: 'Apple Pay', paymentType: EPaymentType.APPLE, freedomPayType: EFreedompayPaymentType.APPLE_PAY }
    : { name: 'Google Pay', paymentType: EPaymentType.GOOGLE, freedomPayType: EFreedompayPaymentType.GOOGLE_PAY };

const { nativePaymentFiServ, nativePaymentFP } = queryApi.endpoints;

/** The payment and the price that the customer has approved in Google Pay or Apple Pay. */
export type WalletApproval = {
  payment: WalletPaymentData;
  totalAmount: number;
  tally: Partial<TallyResponse>;
  /** When the customer pressed the app's pay button, before the wallet opened. */
  timestamp: number;
};

/** Resolves with `true` if the order is being sent. */
export const startWalletPayment =
  ({ payment, ...order }: WalletApproval) =>
  async (dispatch: ReturnType<typeof useAppDispatch>): Promise<boolean> => {
    // If the call succeeds, the endpoint's `onQueryStarted` handler sends the order.
    const { error } = isBrandIn(FISERV_IFRAME_ENABLED)
      ? await dispatch(
          nativePaymentFiServ.initiate(
            { ...order, paymentData: { ...payment, paymentType: PHONE_WALLET.paymentType } },
            { fixedCacheKey: ENativePaymentFiServFixedCacheKey.DEFAULT },
          ),
        )
      : await dispatch(
          nativePaymentFP.initiate(
            { ...order, paymentData: { ...payment, paymentType: PHONE_WALLET.freedomPayType } },
            { fixedCacheKey: ENativePaymentFixedCacheKey.DEFAULT },
          ),
        );
    const hasOpenOrder = dispatch((_, getState) => !!getState().order.pending);
    if (fieldAt(error, 'isSignInUnconfirmed') && !hasOpenOrder) dispatch(offerToOrderAsGuest());
    else if (error) {
      const reason = failedWithoutResponse(error) ? unsentOrderText(hasOpenOrder) : t('checkout.genericError');
      showToast(isAbortedOrSignedOut(error) ? t('checkout.signedOut') : reason, EToastTypes.ERROR);
    }
    return !error;
  };
