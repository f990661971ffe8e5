/** Browsers don't allow this. */
export const clearWebData = async (): Promise<void> => {};
