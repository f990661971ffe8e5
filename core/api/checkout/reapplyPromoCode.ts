import type { CoreConfig } from '../../CoreConfig';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { getPromoCodeText } from '../../rules/offers/getPromoCodeText';
import { isPromoCodeAlreadyApplied } from '../../rules/offers/isPromoCodeAlreadyApplied';
import { isPromoCodeRefused } from '../../rules/offers/isPromoCodeRefused';
import * as selectBag from '../../select/bag/discounts';
import { remoteConfig } from '../../select/remoteConfig';
import * as selectUser from '../../select/user';
import { guestPromoCodeConfirmed, guestPromoCodeRejected } from '../../store/actions/bag';
import type { BagApi } from '../bag/createBagApi';
import { asCallError, type Call, CallFailure, unsentErrorDueTo } from '../client/call';

/** Applies a promo code from before the sign-in again, because the member wouldn't get the discount otherwise. */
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
    // Without this, the call would add the offer to `appliedDiscounts`, but the bag has it as `appliedPromoCode`.
    disablePromoUiBrands: true,
  };
  const { error } = await call.dispatch(endpoints.applyPromoCode.initiate(request, { track: false }));
  if (!error) return;
  const failure = asCallError(error);
  if (isPromoCodeAlreadyApplied(failure)) return void call.dispatch(guestPromoCodeConfirmed());
  // After a failure such as a lost connection, the caller must not request a price without the discount.
  if (!isPromoCodeRefused(failure))
    throw new CallFailure(unsentErrorDueTo(failure, ECustomErrorMessage.PROMO_CODE_API_ERROR));
  call.dispatch(guestPromoCodeRejected(failure));
}
