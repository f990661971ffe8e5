import type { ListenerRegistrar } from '@corvane/core';
import { logSelectedTip } from '../../../analytics/events/payment';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { getInitialTip, keepTip } from '../../../utils/payment/tips';
import { select } from '../../select/select';

/** Recalculates a tip in percent. If the customer hasn't chosen a tip, preselects one that the back end proposes. */
export const addUpdateTipListener: ListenerRegistrar = (startListening, _config, { checkout }, { endpoints }) =>
  startListening({
    matcher: endpoints.postTally.matchFulfilled,
    effect({ meta }, { dispatch, getState }) {
      const state = getState();
      const options = select.checkout.tipOptions(state);
      if (!options || !select.tally.isLatestRequest(meta.requestId)(state)) return;

      const selected = select.checkout.selectedTip(state);
      if (select.checkout.isTipChosenByCustomer(state)) {
        if (selected) dispatch(checkout.actions.updateSelectedTip(keepTip(selected, options)));
        return;
      }
      const proposed = select.tally.preselectedTip(state);
      dispatch(checkout.actions.updateSelectedTip(proposed && getInitialTip(proposed, options)));
      if (proposed) logSelectedTip(isBrandIn(BRAND_IDS.Nobix), proposed);
    },
  });
