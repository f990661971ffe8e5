/** The result of `useAppTab`. */
export type AppTab = {
  /** False if another tab has replaced this one. `undefined` in a tab that the customer hasn't looked at yet. */
  isActiveTab?: boolean;
  /** Reloads this tab, which makes it the active one. */
  goOnHere: () => void;
};

const ONLY_TAB: AppTab = { isActiveTab: true, goOnHere() {} };

/**
 * Tells whether the app may run in this browser tab. Only one tab runs the app at a time, because two would overwrite
 * each other's data. A phone has no tabs, so there the app may always run.
 */
export const useAppTab = (): AppTab => ONLY_TAB;
