/** Does nothing, because a web page can't hide its content in the phone's app switcher. */
export const useHiddenPreview = (): void => {};
