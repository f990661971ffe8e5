export type AppTab = {
  /** Unknown as long as nobody has looked at the tab. */
  isTheApp?: boolean;
  goOnHere: () => void;
};

const THE_ONLY_ONE: AppTab = { isTheApp: true, goOnHere() {} };

/** Of a browser's tabs only the one that was opened last is the app. A phone has no others. */
export const useAppTab = (): AppTab => THE_ONLY_ONE;
