/** Does nothing in browsers. On phones, this hides private data in the app switcher, which a page can't do. */
export const useHiddenPreview = (): void => {};
