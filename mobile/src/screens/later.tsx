import * as screens from './laterScreens';

export type LaterScreens = typeof screens;

/** Makes a route's `getComponent` for a screen that the start does not need. Its code runs when it is first opened. */
export const later =
  <Name extends keyof LaterScreens>(name: Name) =>
  (): LaterScreens[Name] =>
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every one of these screens belongs in the app.
    screens[name];

/** Only a browser has to fetch them. */
export function fetchLaterScreens(): void {}
