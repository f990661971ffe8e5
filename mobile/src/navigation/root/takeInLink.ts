/*
 * Turns a report from the deep-link service into changes of the app's state. An error is stored
 * and logged first, and the parameters, if any, are still followed. A store link takes precedence:
 * it opens the menu, loads the store and starts an order there. Other parameters are kept only if
 * they pass as a real link, which some brands decide by different rules.
 */
import { type CoreDispatch, LogLevel, logger, type RootState, startOrderAt } from '@corvane/core';
import { type LinkParams, type OpenedLink, os } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANCH_QUICK_LINK_ERROR, LOG_EVENT_TYPE } from '../../config/constants/logging';
import { BRANCH_IO_SUPPORT_BRANDS, BRANDS_WITH_URI_CHECK_IN_DEEPLINK_PARAMS } from '../../config/features/analytics';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { AFRESH } from '../../store/listeners/afresh';
import { openPage } from '../../store/openPage';
import { select } from '../../store/select/select';

const DESTINATIONS = ['$deeplink_path', 'item_id', 'category_id', 'deals_id'];

/** The service also reports every start of the app without a link. */
function isDeepLink(params: LinkParams, openedAddress: string | undefined): boolean {
  if (!isBrandIn(BRANDS_WITH_URI_CHECK_IN_DEEPLINK_PARAMS))
    return !!(params['+clicked_branch_link'] || params['+non_branch_link']);
  const isPlainLink = os === 'ios' && params['+non_branch_link'] != null;
  return !!openedAddress || isPlainLink || DESTINATIONS.some((name) => params[name]);
}

/**
 * The request of the newest store link. It is compared by identity after the wait, so an older
 * link that is answered late can't override a newer one.
 */
let latestStoreLink: unknown;

const openStoreLink =
  (locationId: string, onPickStore?: () => void) => async (dispatch: CoreDispatch, getState: () => RootState) => {
    const chosenBefore = select.user.storeId(getState());
    if (isBrandIn(BRAND_IDS.Nobix)) dispatch(slices.app.actions.setIsOnboardingShown(true));
    // The menu opens before the store is requested, so the customer doesn't wait on the old page,
    // even if the request fails.
    dispatch(openPage({ tab: 'MENU_STACK' }));

    const call = dispatch(queryApi.endpoints.getStoreDetailsById.initiate({ locationId, deeplink: true }, AFRESH));
    latestStoreLink = call;
    const { data } = await call;
    // The customer, or a newer link, may have chosen another restaurant since. The end of the session chooses none.
    const chosen = select.user.storeId(getState());
    // With store A before, a change to B stops here, while A or no store at all lets the link go
    // on.
    if (call !== latestStoreLink || (chosen && chosen !== chosenBefore)) return;
    if (!data) return showToast(t('locations.linkedStoreFailed'), EToastTypes.ERROR);
    onPickStore?.();
    dispatch(startOrderAt({ store: data.store }));
  };

/** A store link picks its store and opens the menu. Any other link waits in the store until it can be followed. */
export function takeInLink(
  { error, params }: OpenedLink,
  openedAddress: string | undefined,
  dispatch: CoreDispatch,
  onPickStore?: () => void,
) {
  if (error) {
    dispatch(slices.deeplink.actions.setDeeplinkError({ error: true, errorMessage: error }));
    void logger({
      level: LogLevel.ERROR,
      eventType: LOG_EVENT_TYPE,
      eventName: BRANCH_QUICK_LINK_ERROR,
      params: { error },
    });
  }
  // An error doesn't end the function above, since a report may carry both an error and
  // parameters.
  if (!params) return;

  if (params.$locationId && isBrandIn(BRANCH_IO_SUPPORT_BRANDS)) {
    void dispatch(openStoreLink(String(params.$locationId), onPickStore));
  } else if (isDeepLink(params, openedAddress)) {
    const uri = String(params['~referring_link'] || params['+non_branch_link'] || '');
    dispatch(slices.deeplink.actions.setDeeplinkData({ error: false, params, uri }));
  }
}
