import * as screens from './lazyScreens';

/** The screens that `lazyScreen` can return, by name. */
export type LazyScreens = typeof screens;

/**
 * Returns a route's `getComponent` function. Only browsers load the screen lazily: their `lazyScreen.web.tsx` downloads
 * the screens after the app has started.
 */
export const lazyScreen =
  <Name extends keyof LazyScreens>(name: Name) =>
  (): LazyScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/**
 * In browsers, downloads the screens of `lazyScreens.ts` (see `lazyScreen.web.tsx`). Does nothing on phones, because
 * the app already contains these screens.
 */
export function fetchLazyScreens(): void {}
