import { type CoreDispatch, changeOrderPlace, LogLevel, logger, type StoreState, waitForState } from '@corvane/core';
import { deviceInfo, type LinkParams, type OpenedLink, os } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANCH_QUICK_LINK_ERROR, LOG_EVENT_TYPE } from '../../config/constants/logging';
import { closePage } from '../../config/navigation/navigationRef';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { loadStoreFromLink } from '../../store/loadStoreFromLink';
import { openPage, waitUntilPagesMayOpen } from '../../store/openPage';
import { select } from '../../store/select/select';
import { getCurrentPageKey, isInCheckout } from '../../utils/navigation/openTab';
import { readLink } from '../links/readLink';

const DESTINATION_PARAMS = ['$locationId', '$deeplink_path', 'item_id', 'category_id', 'deals_id'];

/** False if the app was started without a link. Branch, the deep-link service, can report such starts, too. */
function isLink(params: LinkParams, openedUrl: string | undefined): boolean {
  const isPlainLink = os === 'ios' && params['+non_branch_link'] != null;
  return !!openedUrl || isPlainLink || DESTINATION_PARAMS.some((name) => params[name]);
}

let latestStoreLink: unknown;

const openStoreLink =
  (locationId: string, hasChangedPage: boolean, onPickStore?: () => void) =>
  async (dispatch: CoreDispatch, getState: () => StoreState) => {
    const chosenBefore = select.user.storeId(getState());
    // Keep the customer's restaurant if they have moved to another page since opening the link. They may be choosing a
    // dish.
    if (hasChangedPage && chosenBefore) return;
    if (isBrandIn(BRAND_IDS.Nobix)) dispatch(slices.app.actions.setIsOnboardingShown(true));
    if (!hasChangedPage) dispatch(openPage({ tab: 'MENU_STACK' }));

    const call = dispatch(loadStoreFromLink(locationId));
    latestStoreLink = call;
    const { data } = await call;
    await dispatch(waitUntilPagesMayOpen());
    // Don't change the restaurant of an order that is in checkout.
    if (isInCheckout() && !select.bag.hasNoDish(getState())) return;
    // Stop if the customer has meanwhile chosen another restaurant, or opened a newer link to one.
    const chosen = select.user.storeId(getState());
    if (call !== latestStoreLink || (chosen && chosen !== chosenBefore)) return;
    if (!data) return showToast(t('locations.linkedStoreFailed'), EToastTypes.ERROR);
    onPickStore?.();
    // Change nothing if the customer is already ordering a delivery from this restaurant. Otherwise the order would
    // become a pickup.
    const isDelivering = chosen === data.store.storeId && select.user.isDelivery(getState());
    if (!isDelivering) dispatch(changeOrderPlace({ store: data.store }));
    // Close the store list, which may have opened because no restaurant was chosen.
    if (!chosenBefore) closePage('LOCATIONS_STACK');
  };

const selectConfigurationCall = queryApi.endpoints.getAppVersion.select({
  platform: os,
  version: deviceInfo.version(),
});

/** True for Nobix's links to products and categories. Only the configuration tells whether to follow these links. */
const needsConfiguration = (params: LinkParams, uri: string) =>
  isBrandIn(BRAND_IDS.Nobix) && !!readLink(params, uri).productNavObj;

const canHandleNow = (params: LinkParams, uri: string) => (state: StoreState) => {
  const hasLoaded = !!select.applicationConfig.loadedAt(state);
  const hasFailed = selectConfigurationCall(state).isError;
  return hasLoaded || (hasFailed && !needsConfiguration(params, uri));
};

let latestLink: OpenedLink | undefined;

/** Handles a deep link: opens the menu of a linked restaurant, or saves any other link for the `DeepLinkHandler`. */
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
    const place = getCurrentPageKey();
    const uri = String(params['~referring_link'] || params['+non_branch_link'] || '');
    // Wait for the configuration, because it can turn off deep links.
    await dispatch(waitForState(canHandleNow(params, uri)));
    if (link !== latestLink || !select.applicationConfig.isBranchIOEnabled(getState())) return;

    // Open no page if the customer has moved to another page meanwhile. The link can still select a restaurant or apply
    // a promo code.
    const opensNoPage = place !== getCurrentPageKey();
    if (params.$locationId) {
      void dispatch(openStoreLink(String(params.$locationId), opensNoPage, onPickStore));
    } else {
      dispatch(slices.deeplink.actions.setDeeplinkData({ error: false, params, uri, opensNoPage }));
    }
  };
