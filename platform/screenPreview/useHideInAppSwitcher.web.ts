/** Browsers can't hide a page in the app switcher. */
export const useHideInAppSwitcher = (): void => {};
