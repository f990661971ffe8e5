import type { CoreConfig } from '../../CoreConfig';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import type { PromoCodeError } from '../../domain/records/apiError';
import { isRejectedOrBlocked } from '../../rules/errors/failureKind';
import { getPromoCodeText } from '../../rules/offers/getPromoCodeText';
import { isPromoCodeAlreadyApplied } from '../../rules/offers/isPromoCodeAlreadyApplied';
import * as selectBag from '../../select/bag/discounts';
import { remoteConfig } from '../../select/remoteConfig';
import * as selectUser from '../../select/user';
import { guestPromoCodeConfirmed, guestPromoCodeRejected } from '../../store/actions/bag';
import type { BagApi } from '../bag/createBagApi';
import { asCallError, type Call, CallFailure, unsentErrorDueTo } from '../client/call';
import type { CallError } from '../client/request';

const isRefusal = (error: CallError): error is CallError & PromoCodeError =>
  error.customerErrorMessage !== undefined && isRejectedOrBlocked(error);

/**
 * The back end keeps a promo code for whoever has typed it. A member who has typed one as a guest would otherwise pay the
 * full price, so it is applied for them too. Only a refusal costs them the code.
 */
export async function reapplyPromoCode(call: Call, { endpoints }: BagApi, config: CoreConfig): Promise<void> {
  const state = call.state();
  const code = selectBag.appliedPromoCode(state);
  if (!code?.isOfGuest) return;

  const request = {
    customerTimezone: selectUser.storeTimezone(state),
    deviceInfo: { deviceId: code.deviceId ?? config.deviceId },
    location: { id: selectUser.storeId(state) },
    promocode: getPromoCodeText(code),
    newOMSMigrationFlagEnabled: remoteConfig.newOMSMigrationFlagEnabled(state),
    // The bag already lists the code's offer wherever that is listed.
    disablePromoUiBrands: true,
  };
  const { error } = await call.dispatch(endpoints.applyPromoCode.initiate(request, { track: false }));
  if (!error) return;
  const failure = asCallError(error);
  if (isPromoCodeAlreadyApplied(failure)) return void call.dispatch(guestPromoCodeConfirmed());
  if (!isRefusal(failure)) throw new CallFailure(unsentErrorDueTo(failure, ECustomErrorMessage.PROMO_CODE_API_ERROR));
  call.dispatch(guestPromoCodeRejected(failure));
}
