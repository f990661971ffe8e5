export type AppTab = {
  /** `undefined` until the customer has looked at the tab for the first time. */
  isActiveTab?: boolean;
  goOnHere: () => void;
};

const ONLY_TAB: AppTab = { isActiveTab: true, goOnHere() {} };

/**
 * Tells whether the app may run here. In a browser, only the tab that was opened last runs the app. A phone has no
 * tabs.
 */
export const useAppTab = (): AppTab => ONLY_TAB;
