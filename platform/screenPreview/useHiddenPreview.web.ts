/** Does nothing, because a page can't hide itself in the app switcher. */
export const useHiddenPreview = (): void => {};
