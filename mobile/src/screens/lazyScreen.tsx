import * as screens from './lazyScreens';

export type LazyScreens = typeof screens;

/** On phones, the app already contains the screens. Browsers download them (`lazyScreen.web.tsx`). */
export const lazyScreen =
  <Name extends keyof LazyScreens>(name: Name) =>
  (): LazyScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/** Only browsers must download the screens. */
export function fetchLazyScreens(): void {}
