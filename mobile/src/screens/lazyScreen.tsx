import * as screens from './lazyScreens';

/** The screens that `lazyScreen` can return, by name. */
export type LazyScreens = typeof screens;

/**
 * Returns a route's `getComponent` function. Browsers use `lazyScreen.web.tsx` instead, which downloads the screens
 * after the app has started.
 */
export const lazyScreen =
  <Name extends keyof LazyScreens>(name: Name) =>
  (): LazyScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/**
 * Does nothing on phones, because the app already contains all screens. In browsers, `lazyScreen.web.tsx` downloads
 * them.
 */
export function fetchLazyScreens(): void {}
