import {
  type CoreApi,
  EOrderOption,
  inZone,
  isEmptyRecord,
  isSameInstant,
  isTimeStillAvailable,
  type ListenerApi,
  type ListenerRegistrar,
  matchFailed,
  type RootState,
  setFulfillmentTimeAction,
} from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { logChangeTime } from '../../../analytics/events/fulfillment';
import { isBrandIn } from '../../../config/brand';
import { DATE_FORMAT } from '../../../config/constants/dateFormats';
import { BRANDS_WITH_POS_TIMESTOTS, BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION } from '../../../config/features/hours';
import { t } from '../../../locales/t';
import { groupDatesByDay } from '../../../utils/hours/dayLists';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

const changeTextKey = (state: RootState) =>
  select.user.isDelivery(state) ? 'locations.deliveryLocationChanged' : 'locations.pickupLocationChanged';

const hasTimeChanged = (state: RootState, before: RootState) =>
  select.checkout.fulfillmentTime(state) !== select.checkout.fulfillmentTime(before);

const checkoutTimeValidationPredicate = (action: unknown, state: RootState, before: RootState) =>
  setFulfillmentTimeAction.match(action) && !action.meta?.shouldSkipTimeValidation && hasTimeChanged(state, before);

const createCheckoutTimeValidationEffect =
  () =>
  (_action: unknown, { getState }: ListenerApi) => {
    // Nobix's own text for a change says that a store was selected, which is not what happened here.
    if (isBrandIn(BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION)) showToast(t(changeTextKey(getState()), { ns: 'DEFAULT' }));
    const time = select.checkout.fulfillmentTime(getState());
    logChangeTime({ time, date: time, isDelivery: select.user.isDelivery(getState()) });
  };

const validateSelectedTimeByDatePredicate = (action: unknown, state: RootState, before: RootState) =>
  isBrandIn(BRANDS_WITH_POS_TIMESTOTS) && setFulfillmentTimeAction.match(action) && hasTimeChanged(state, before);

/** A day without open slots clears the time. That runs this effect again, which then looks at today. */
function validateSelectedTimeByDateEffect(_action: unknown, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const kind = isEmptyRecord(select.user.deliveryAddress(state)) ? EOrderOption.PICKUP : EOrderOption.DELIVERY;
  const slots = select.checkout.checkoutState(state).timeslots?.[kind];
  if (!slots?.times?.length) return;

  const timezone = slots.timezone || select.user.storeTimezone(state);
  const chosen = select.checkout.fulfillmentTime(state);
  const day = inZone(chosen || Date.now(), timezone).toFormat(DATE_FORMAT);
  const open = (groupDatesByDay({ ...slots, timezone })?.[day] ?? []).filter((time) =>
    isTimeStillAvailable(time, timezone, select.checkout.deliveryAsapTime(state)),
  );
  if (!open.some((time) => isSameInstant(time, chosen, timezone))) dispatch(setFulfillmentTimeAction(open[0] ?? ''));
}

const locationChangePredicate = (action: unknown, state: RootState, before: RootState) =>
  select.user.storeId(state) !== select.user.storeId(before) && !isFirstRestore(action, state, before);

const createLocationChangeEffect =
  ({ endpoints: { getMenuData } }: CoreApi) =>
  async (_action: unknown, { getState, take }: ListenerApi) => {
    if (!select.user.storeId(getState())) return;
    const key = changeTextKey(getState());
    await take(isAnyOf(getMenuData.matchFulfilled, matchFailed(getMenuData)));
    showToast(t(key));
  };

export const addCheckoutTimeValidationListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) => {
  startListening({ predicate: checkoutTimeValidationPredicate, effect: createCheckoutTimeValidationEffect() });
  startListening({ predicate: validateSelectedTimeByDatePredicate, effect: validateSelectedTimeByDateEffect });
  startListening({ predicate: locationChangePredicate, effect: createLocationChangeEffect(queryApi) });
};
