/** The result of `useBrowserTab`: whether the app runs in this browser tab, and a function that moves it here. */
export type BrowserTab = {
  /**
   * True if the app runs in this tab, false if the app has moved to another tab. `undefined` until the customer sees
   * this tab.
   */
  isActiveTab?: boolean;
  /** Reloads this tab, which makes it the active one. */
  goOnHere: () => void;
};

const ONLY_TAB: BrowserTab = { isActiveTab: true, goOnHere() {} };

/** Tells whether the app may run. On phones, it may always run. In browsers, it runs in only one tab at a time. */
export const useBrowserTab = (): BrowserTab => ONLY_TAB;
