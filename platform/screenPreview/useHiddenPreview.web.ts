/** A browser makes no pictures for an app switcher. */
export const useHiddenPreview = (): void => {};
