export type BrowserTab = {
  /** False if the app has moved to another tab. `undefined` until the customer sees this tab. */
  isActiveTab?: boolean;
  goOnHere: () => void;
};

const ONLY_TAB: BrowserTab = { isActiveTab: true, goOnHere() {} };

/** On phones, there are no browser tabs. */
export const useBrowserTab = (): BrowserTab => ONLY_TAB;
