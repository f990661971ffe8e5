import { type CoreDispatch, type StoreState, waitForPaymentToEnd } from '@corvane/core';
import type { ProductDetailsParams } from '../config/navigation/params/product';
import type { PageOverTabs, TabTarget } from '../config/navigation/routeParams';
import { productPage } from '../utils/menu/menuPages';
import { getCurrentTab, openBeneathNotices, openOverTabs, openTab } from '../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../utils/navigation/runWhenNavigationIsReady';
import { findMenuProduct, findMenuTarget } from './findMenuTarget';
import { pendingPages } from './pendingPages';

/** For a product that isn't in the menu, `findMenuTarget` chooses another page. */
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

/** Makes `openPage` wait for this promise, for example until the app knows whether the bag has expired. */
export function delayPagesUntil(until: Promise<unknown>): void {
  readiness = until;
}

/** Waits for a running payment to end, and for the promise passed to `delayPagesUntil`. */
export const waitUntilPagesMayOpen = () => (dispatch: CoreDispatch) =>
  Promise.all([readiness, dispatch(waitForPaymentToEnd())]);

/** Waits until pages may open: see `waitUntilPagesMayOpen`. */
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
