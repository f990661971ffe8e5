import { type CoreDispatch, changeOrderPlace, LogLevel, logger, type StoreState, waitForState } from '@corvane/core';
import { deviceInfo, type LinkParams, type OpenedLink, os } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANCH_QUICK_LINK_ERROR, LOG_EVENT_TYPE } from '../../config/constants/logging';
import { closePage } from '../../config/navigation/navigationRef';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { loadLinkedStore } from '../../store/loadLinkedStore';
import { openPage, whenPagesMayOpen } from '../../store/openPage';
import { select } from '../../store/select/select';
import { isInCheckout, presentPlace } from '../../utils/navigation/openTab';
import { readLink } from '../links/readLink';

const DESTINATION_PARAMS = ['$locationId', '$deeplink_path', 'item_id', 'category_id', 'deals_id'];

/** The service also reports every start of the app without a link. */
function isLink(params: LinkParams, openedUrl: string | undefined): boolean {
  const isPlainLink = os === 'ios' && params['+non_branch_link'] != null;
  return !!openedUrl || isPlainLink || DESTINATION_PARAMS.some((name) => params[name]);
}

let latestStoreLink: unknown;

const openStoreLink =
  (locationId: string, opensNoPage: boolean, onPickStore?: () => void) =>
  async (dispatch: CoreDispatch, getState: () => StoreState) => {
    const chosenBefore = select.user.storeId(getState());
    // A dish that the customer has begun belongs to their restaurant.
    if (opensNoPage && chosenBefore) return;
    if (isBrandIn(BRAND_IDS.Nobix)) dispatch(slices.app.actions.setIsOnboardingShown(true));
    if (!opensNoPage) dispatch(openPage({ tab: 'MENU_STACK' }));

    const call = dispatch(loadLinkedStore(locationId));
    latestStoreLink = call;
    const { data } = await call;
    await dispatch(whenPagesMayOpen());
    // A refused payment leaves the customer in checkout, with food of their restaurant.
    if (isInCheckout() && !select.bag.hasNoDish(getState())) return;
    // The customer, or a newer link, may have chosen another restaurant since. The end of the session chooses none.
    const chosen = select.user.storeId(getState());
    if (call !== latestStoreLink || (chosen && chosen !== chosenBefore)) return;
    if (!data) return showToast(t('locations.linkedStoreFailed'), EToastTypes.ERROR);
    onPickStore?.();
    // Who is about to get a delivery from there keeps it.
    const isDelivering = chosen === data.store.storeId && select.user.isDelivery(getState());
    if (!isDelivering) dispatch(changeOrderPlace({ store: data.store }));
    // Whatever needs a restaurant has opened the list meanwhile.
    if (!chosenBefore) closePage('LOCATIONS_STACK');
  };

const selectConfigurationCall = queryApi.endpoints.getAppVersion.select({
  platform: os,
  version: deviceInfo.version(),
});

/** While the configuration can't be had, links are followed as usual, except for those that Nobix has to allow. */
const isConfiguredFor = (params: LinkParams, uri: string) => (state: StoreState) =>
  !!select.applicationConfig.loadedAt(state) ||
  (selectConfigurationCall(state).isError && !(isBrandIn(BRAND_IDS.Nobix) && readLink(params, uri).productNavObj));

let latestLink: OpenedLink | undefined;

/**
 * Waits for the configuration, which says what is followed. Then a store link picks its store and opens the menu, and
 * any other goes into the store, for the `DeepLinkHandler`. Whoever has gone elsewhere meanwhile stays there.
 */
export const handleIncomingLink =
  (link: OpenedLink, openedUrl: string | undefined, onPickStore?: () => void) =>
  async (dispatch: CoreDispatch, getState: () => StoreState) => {
    const { error, params } = link;
    if (error) {
      dispatch(slices.deeplink.actions.setDeeplinkError({ error: true, errorMessage: error }));
      void logger({
        level: LogLevel.ERROR,
        eventType: LOG_EVENT_TYPE,
        eventName: BRANCH_QUICK_LINK_ERROR,
        params: { error },
      });
    }
    if (!params || !isLink(params, openedUrl)) return;

    latestLink = link;
    const place = presentPlace();
    const uri = String(params['~referring_link'] || params['+non_branch_link'] || '');
    await dispatch(waitForState(isConfiguredFor(params, uri)));
    if (link !== latestLink || !select.applicationConfig.isBranchIOEnabled(getState())) return;

    const opensNoPage = place !== presentPlace();
    if (params.$locationId) {
      void dispatch(openStoreLink(String(params.$locationId), opensNoPage, onPickStore));
    } else {
      dispatch(slices.deeplink.actions.setDeeplinkData({ error: false, params, uri, opensNoPage }));
    }
  };
