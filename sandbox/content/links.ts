import { type AppLinkCta, EAppLinkAction, EAppLinkDispatchType } from '@corvane/core/domain';
import type { Brand } from '../brand';

/** The action of a button that lets the customer sign up. */
export const SIGN_UP: AppLinkCta = { appAction: EAppLinkAction.DISPATCH, dispatchType: EAppLinkDispatchType.SIGN_UP };
/** The action of a button that lets the customer sign in. */
export const SIGN_IN: AppLinkCta = { appAction: EAppLinkAction.DISPATCH, dispatchType: EAppLinkDispatchType.SIGN_IN };

/** Returns the action of a button that opens one of the app's tabs. `params` can name a screen in this tab. */
export const linkToTab = (name: string, params?: Record<string, unknown>): AppLinkCta => ({
  appAction: EAppLinkAction.NAVIGATE,
  navigation: { name, params },
});

export const MENU = linkToTab('MENU_STACK', { screen: 'MENU' });

/** Returns the URL of one of the sandbox's web pages for this brand. `page` is the page's name, such as 'promos'. */
export const pageUrl = (url: string, brand: Brand, page: string) => `${url}/pages/${brand.toLowerCase()}/${page}`;

/**
 * Returns a deep link, which opens a page of the app, such as 'menu'. The app accepts deep links with the sandbox's
 * host.
 */
export const appLink = (url: string, path: string) => `${url}/${path}`;
