export type AppTab = {
  /** Unknown as long as nobody has looked at the tab. */
  isActiveTab?: boolean;
  goOnHere: () => void;
};

const ONLY_TAB: AppTab = { isActiveTab: true, goOnHere() {} };

/** Of a browser's tabs only the one that was opened last is the app. A phone has no others. */
export const useAppTab = (): AppTab => ONLY_TAB;
