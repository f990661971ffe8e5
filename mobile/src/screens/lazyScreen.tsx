import * as screens from './lazyScreens';

/** The screens that `lazyScreen` can return, by name. */
export type LazyScreens = typeof screens;

/**
 * Returns the `getComponent` function of a route whose screen isn't needed at the start. In browsers, these screens are
 * downloaded after the first one has appeared, so that the app starts faster. On phones, the app already contains them.
 */
export const lazyScreen =
  <Name extends keyof LazyScreens>(name: Name) =>
  (): LazyScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/**
 * Does nothing on phones, where the app already contains all screens. In browsers, `lazyScreen.web.tsx` replaces this
 * function, and downloads the screens.
 */
export function fetchLazyScreens(): void {}
