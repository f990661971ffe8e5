/** Browsers don't let a page delete the data of other sites. */
export const clearWebData = async (): Promise<void> => {};
