/**
 * Does nothing, because browsers can't hide a page in the app switcher. On phones, this hook hides screens with private
 * data.
 */
export const useHideInAppSwitcher = (): void => {};
