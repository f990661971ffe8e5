export type BrowserTab = {
  /** False if the app has moved to another tab. `undefined` until the customer sees this tab. */
  isActiveTab?: boolean;
  goOnHere: () => void;
};

const ONLY_TAB: BrowserTab = { isActiveTab: true, goOnHere() {} };

/** A phone has only one app. */
export const useBrowserTab = (): BrowserTab => ONLY_TAB;
