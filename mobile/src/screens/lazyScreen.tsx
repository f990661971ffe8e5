import * as screens from './lazyScreens';

export type LazyScreens = typeof screens;

/**
 * Makes a route's `getComponent` for a screen that the start doesn't need. This helps only browsers: they fetch these
 * screens after the first one shows, which saves seconds of a first start on a slow line.
 */
export const lazyScreen =
  <Name extends keyof LazyScreens>(name: Name) =>
  (): LazyScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/** Only a browser has to fetch them. */
export function fetchLazyScreens(): void {}
