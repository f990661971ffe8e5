import { type CoreDispatch, type StoreState, waitForPaymentToEnd } from '@corvane/core';
import type { ProductDetailsParams } from '../config/navigation/params/product';
import type { PageOverTabs, TabTarget } from '../config/navigation/routeParams';
import { productPage } from '../utils/menu/menuPages';
import { getCurrentTab, openBeneathNotices, openOverTabs, openTab } from '../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../utils/navigation/runWhenNavigationIsReady';
import { findMenuProduct, findMenuTarget } from './findMenuTarget';
import { pendingPages } from './pendingPages';

/** A place in the app. The page of a product, or of what is named to the menu tab, follows from the menu. */
export type PageTarget = TabTarget | PageOverTabs | { product: string; params?: Omit<ProductDetailsParams, 'id'> };

function placeOf(target: PageTarget, state: StoreState): TabTarget | PageOverTabs {
  if (!('product' in target)) {
    const named = 'tab' in target && target.tab === 'MENU_STACK' ? target.params?.productNavObj : undefined;
    return named ? findMenuTarget(named, state) : target;
  }
  const product = findMenuProduct(target.product, state);
  if (!product) return findMenuTarget({ productId: target.product }, state);

  const front = getCurrentTab();
  const tab = front === 'HOME_STACK' || front === 'BAG_STACK' ? front : 'MENU_STACK';
  return { tab, pages: [productPage(product, { ...target.params, id: product.id })] };
}

let readiness: Promise<unknown> = Promise.resolve();

/** For what has to be settled first, such as whether the bag is too old. */
export function delayPagesUntil(until: Promise<unknown>): void {
  readiness = until;
}

/** Ends when pages may open. Those that were asked for earlier are open then, unless they have been dropped. */
export const waitUntilPagesMayOpen = () => (dispatch: CoreDispatch) =>
  Promise.all([readiness, dispatch(waitForPaymentToEnd())]);

/**
 * The way to a page from outside its own feature, for links, campaigns, deals and whatever the back end names. It waits
 * for the navigators, and for the end of a payment. News that the customer has not closed yet stays in front.
 */
export const openPage =
  (target: PageTarget) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    function open() {
      const place = placeOf(target, getState());
      openBeneathNotices(() => ('over' in place ? openOverTabs(place) : openTab(place)));
    }
    pendingPages.add(target);
    void dispatch(waitUntilPagesMayOpen()).then(() => {
      if (pendingPages.delete(target)) runWhenNavigationIsReady(open);
    });
  };
