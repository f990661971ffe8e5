import * as screens from './lazyScreens';

/** The screens that `lazyScreen` can return, by name. */
export type LazyScreens = typeof screens;

/**
 * Returns a route's `getComponent` function. In browsers, `lazyScreen.web.tsx` replaces this function, and downloads
 * the screen after the start.
 */
export const lazyScreen =
  <Name extends keyof LazyScreens>(name: Name) =>
  (): LazyScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/**
 * Does nothing in the phone apps, which contain all screens. In browsers (`lazyScreen.web.tsx`), downloads the screens
 * that aren't needed at the start.
 */
export function fetchLazyScreens(): void {}
