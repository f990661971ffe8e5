import * as screens from './lazyScreens';

export type LazyScreens = typeof screens;

/**
 * Returns the `getComponent` of a route whose screen isn't needed at the start. On phones, this changes nothing.
 * Browsers download these screens after the first one shows, which saves seconds on a slow connection.
 */
export const lazyScreen =
  <Name extends keyof LazyScreens>(name: Name) =>
  (): LazyScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/**
 * Does nothing on phones, where the app contains all screens. In browsers, `lazyScreen.web.tsx` downloads the lazy
 * screens here.
 */
export function fetchLazyScreens(): void {}
