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

/** Branch, the deep-link service, also reports starts of the app without a link. */
function isLink(params: LinkParams, openedUrl: string | undefined): boolean {
  const isPlainLink = os === 'ios' && params['+non_branch_link'] != null;
  return !!openedUrl || isPlainLink || DESTINATION_PARAMS.some((name) => params[name]);
}

let latestStoreLink: unknown;

const openStoreLink =
  (locationId: string, hasChangedPage: boolean, onPickStore?: () => void) =>
  async (dispatch: CoreDispatch, getState: () => StoreState) => {
    const chosenBefore = select.user.storeId(getState());
    // If the customer has moved to another page meanwhile, keep the restaurant. They may be choosing a dish.
    if (hasChangedPage && chosenBefore) return;
    if (isBrandIn(BRAND_IDS.Nobix)) dispatch(slices.app.actions.setIsOnboardingShown(true));
    if (!hasChangedPage) dispatch(openPage({ tab: 'MENU_STACK' }));

    const call = dispatch(loadStoreFromLink(locationId));
    latestStoreLink = call;
    const { data } = await call;
    await dispatch(waitUntilPagesMayOpen());
    // Don't change the restaurant of an order that is in checkout.
    if (isInCheckout() && !select.bag.hasNoDish(getState())) return;
    // Meanwhile, the customer may have chosen another restaurant, or opened a newer link to a restaurant.
    const chosen = select.user.storeId(getState());
    if (call !== latestStoreLink || (chosen && chosen !== chosenBefore)) return;
    if (!data) return showToast(t('locations.linkedStoreFailed'), EToastTypes.ERROR);
    onPickStore?.();
    // If the customer orders a delivery from this restaurant, don't turn the delivery into a pickup.
    const isDelivering = chosen === data.store.storeId && select.user.isDelivery(getState());
    if (!isDelivering) dispatch(changeOrderPlace({ store: data.store }));
    // Close the store list, which may have opened because no restaurant was chosen.
    if (!chosenBefore) closePage('LOCATIONS_STACK');
  };

const selectConfigurationCall = queryApi.endpoints.getAppVersion.select({
  platform: os,
  version: deviceInfo.version(),
});

/** Only the configuration tells whether to follow Nobix's links to products and categories. */
const needsConfiguration = (params: LinkParams, uri: string) =>
  isBrandIn(BRAND_IDS.Nobix) && !!readLink(params, uri).productNavObj;

const canHandleNow = (params: LinkParams, uri: string) => (state: StoreState) => {
  const hasLoaded = !!select.applicationConfig.loadedAt(state);
  const hasFailed = selectConfigurationCall(state).isError;
  return hasLoaded || (hasFailed && !needsConfiguration(params, uri));
};

let latestLink: OpenedLink | undefined;

/** Opens the menu of a linked restaurant, or saves any other link for the `DeepLinkHandler`. */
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
    // The configuration can turn off deep links.
    await dispatch(waitForState(canHandleNow(params, uri)));
    if (link !== latestLink || !select.applicationConfig.isBranchIOEnabled(getState())) return;

    // If the customer has moved to another page, the link only selects a restaurant or applies a promo code.
    const opensNoPage = place !== getCurrentPageKey();
    if (params.$locationId) {
      void dispatch(openStoreLink(String(params.$locationId), opensNoPage, onPickStore));
    } else {
      dispatch(slices.deeplink.actions.setDeeplinkData({ error: false, params, uri, opensNoPage }));
    }
  };
