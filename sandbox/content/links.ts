import { type AppLinkCta, EAppLinkAction, EAppLinkDispatchType } from '@corvane/core/domain';
import type { Brand } from '../brand';

export const SIGN_UP: AppLinkCta = { appAction: EAppLinkAction.DISPATCH, dispatchType: EAppLinkDispatchType.SIGN_UP };
export const SIGN_IN: AppLinkCta = { appAction: EAppLinkAction.DISPATCH, dispatchType: EAppLinkDispatchType.SIGN_IN };

export const linkToTab = (name: string, params?: Record<string, unknown>): AppLinkCta => ({
  appAction: EAppLinkAction.NAVIGATE,
  navigation: { name, params },
});

export const MENU = linkToTab('MENU_STACK', { screen: 'MENU' });

/** `page` is the page's name, such as 'promos'. */
export const pageUrl = (url: string, brand: Brand, page: string) => `${url}/pages/${brand.toLowerCase()}/${page}`;

/** A deep link to a page of the app, such as 'menu'. The app accepts deep links with the sandbox's host. */
export const appLink = (url: string, path: string) => `${url}/${path}`;
